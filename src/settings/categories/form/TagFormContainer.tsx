import { useState } from "react";
import { StyleSheet } from "react-native";
import { showMutationFailure } from "#/data/errors/showMutationFailure";
import type { OnError } from "#/data/graphql/runSingleMutation";
import { getGenderContextForEntityLabel, useTexts } from "#/i18n/entityLabels";
import { Trans } from "#/i18n/Trans";
import { useEntityTitlePlaceholders } from "#/i18n/useEntityTitlePlaceholders";
import { getTagDetails } from "#/layouts/categories";
import { navigation } from "#/platform/navigation/navigation";
import { baseUnit } from "#/theme/Dimensions";
import { FormScrollView } from "#/ui/containers/FormScrollView";
import { Touchable } from "#/ui/controls/Touchable";
import { DescriptionField, NameField } from "#/ui/entities/formSections";
import { useEntityForm } from "#/ui/entities/useEntityForm";
import { KeyboardAvoidingWrapper } from "#/ui/inputs/KeyboardAvoidingWrapper";
import { ThemedText } from "#/ui/text/ThemedText";

export interface TagFormValues {
  label: string;
  description: string;
}

export type OnTagError = OnError<{ success: boolean; duplicateTag?: { id: number } | null }>;

interface Props {
  componentId: string;
  isEdit: boolean;
  /** What a field shows until it is changed. */
  defaults: TagFormValues;
  form: Partial<TagFormValues>;
  onChangeForm: (update: () => Partial<TagFormValues>) => void;
  /** Sends the draft, and closes the screen after a success. */
  onSubmit: (onError: OnTagError) => Promise<unknown>;
}

export function TagFormContainer({ componentId, isEdit, defaults, form, onChangeForm, onSubmit }: Props) {
  const { t, i18n, labels } = useTexts();
  const placeholders = useEntityTitlePlaceholders();
  const [duplicate, setDuplicate] = useState<{ tagId: number; error: string }>();
  const values = { ...defaults, ...form };

  const send = () =>
    onSubmit((failure) => {
      const tagId = failure.refusal?.duplicateTag?.id;
      if (tagId === undefined) showMutationFailure(failure);
      else setDuplicate({ tagId, error: failure.errorMessage });
    });

  const { getError } = useEntityForm({
    componentId,
    submitButtonId: "SubmitTagForm",
    isEdit,
    isDisabled: isEdit && Object.keys(form).length === 0,
    errors: {
      label: values.label.trim() ? null : `You need to provide a label for your ${labels.category}.`,
    },
    onSubmit: send,
  });

  function change(changed: Partial<TagFormValues>) {
    setDuplicate(undefined);
    onChangeForm(() => changed);
  }

  return (
    <KeyboardAvoidingWrapper>
      <FormScrollView backgroundColor="backgroundDefault">
        <NameField
          componentId={componentId}
          autoFocus={!isEdit && defaults.label === ""}
          placeholder={placeholders.category || t("categories::namePlaceholder", labels)}
          value={values.label}
          errorText={getError("label")}
          onChangeText={(label) => change({ label })}
        />
        {/* The service's sentence goes on: its full stop becomes a comma. */}
        {duplicate && (
          <Touchable
            style={styles.notice}
            hitSlop={baseUnit}
            onPress={() => void navigation.push(componentId, getTagDetails(duplicate.tagId))}
          >
            <ThemedText color="error" size="Small">
              {duplicate.error.slice(0, -1)},{" "}
              <Trans
                i18nKey="actions.tapHereToEdit"
                values={{ context: getGenderContextForEntityLabel(i18n, "category") }}
                components={{ tapHere: <ThemedText style={styles.link}>{t("actions.tapHere")}</ThemedText> }}
              />
            </ThemedText>
          </Touchable>
        )}
        <DescriptionField
          value={values.description}
          onChangeText={(description) => change({ description })}
        />
      </FormScrollView>
    </KeyboardAvoidingWrapper>
  );
}

const styles = StyleSheet.create({
  notice: { marginHorizontal: 2 * baseUnit },
  link: { textDecorationLine: "underline" },
});
