import { useEffect, useEffectEvent, useState } from "react";
import { fieldToBannerErrors, type FormErrors } from "#/data/errors/formErrors";
import { makeFormCreateButton, makeFormEditButton } from "#/layouts/buttons";
import { navigation } from "#/platform/navigation/navigation";
import type { BannerRecord } from "#/ui/feedback/Banner";
import { refusedForms } from "#/ui/containers/errorMarks";
import { BannerContainer } from "#/ui/feedback/BannerContainer";
import { useSubmission } from "#/ui/hooks/useSubmission";
import { useNavigationButtonPress } from "#/ui/navigation/useNavigationButtonPress";

interface Options<Field extends string> {
  componentId: string;
  submitButtonId: string;
  /** The button reads "Update", not "Create". */
  isEdit: boolean;
  /** The button also waits for uploads and for the answer by itself. */
  isDisabled?: boolean;
  attachments?: NonNullable<Parameters<typeof useSubmission>[0]>["attachments"];
  /** What is wrong with the values as they are now. */
  errors: FormErrors<Field>;
  /** Sends the form, tells the person of a failure, and closes the form after a success. */
  onSubmit: () => Promise<unknown>;
}

/**
 * Runs the form's button in the top bar. A press shows the errors, each under its field until it is corrected, and brings
 * the first one into sight.
 */
export function useEntityForm<Field extends string>({
  componentId,
  submitButtonId,
  isEdit,
  isDisabled = false,
  attachments,
  errors,
  onSubmit,
}: Options<Field>) {
  const { canSubmit, submit } = useSubmission({ attachments, locksScreen: true });
  const [found, setFound] = useState<FormErrors<Field>>({});
  const [banner, setBanner] = useState<BannerRecord>();

  const enabled = canSubmit && !isDisabled;
  const makeButton = isEdit ? makeFormEditButton : makeFormCreateButton;
  const showButton = useEffectEvent((isEnabled: boolean) =>
    navigation.mergeOptions(componentId, {
      topBar: { rightButtons: [makeButton(submitButtonId, isEnabled)] },
    }),
  );
  useEffect(() => showButton(enabled), [enabled]);
  // If a refresh finds that the entity is gone, the screen stays without its form, and nothing would answer a press.
  useEffect(() => () => showButton(false), []);

  useNavigationButtonPress(
    () => {
      // Fields with the same fault share its line.
      const texts = new Set(Object.values<string | null | undefined>(errors).flatMap((text) => text || []));
      setFound(errors);
      if (texts.size === 0) void submit(onSubmit);
      else setBanner({ ...BannerContainer.makeError(fieldToBannerErrors([...texts])), makesRoom: true });
    },
    componentId,
    submitButtonId,
  );

  useEffect(() => {
    if (banner) refusedForms.call();
  }, [banner]);

  const getError = (field: Field) => (found[field] && errors[field]) || undefined;
  const hasErrors = Object.keys(found).some((field) => getError(field as Field));
  return {
    banner: hasErrors ? banner : undefined,
    /** To send again from somewhere other than the button. */
    submit,
    getError,
  };
}
