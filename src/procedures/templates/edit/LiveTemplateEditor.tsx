/*
 * Edits an existing template in place: fields and texts are saved by mutations of their own as the
 * user works, not together at the end. useLiveEditing runs the editing and calls the functions
 * given to it here, which tie it to this template's mutations and query. Its editing props feed
 * the form builder, and its banner is shown around it. The done button only finishes what is still
 * open, tells what failed and closes the screen.
 */
import { useApolloClient } from "@apollo/client/react";
import { showErrorAlert } from "#/data/errors/showErrorAlert";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { useTranslation } from "#/i18n/i18n";
import { makeDoneButton } from "#/layouts/buttons";
import { useSubject } from "#/platform/navigation/HostScreen";
import { navigation } from "#/platform/navigation/navigation";
import { FormTemplateFormBuilder } from "#/procedures/editor/FormTemplateFormBuilder";
import { useLiveEditing } from "#/procedures/editor/hosts/useLiveEditing";
import { ArchiveFormTemplateRowDocument } from "#/procedures/templates/edit/ArchiveFormTemplateRow.generated";
import { EditFormTemplateTitleDocument } from "#/procedures/templates/edit/EditFormTemplateTitle.generated";
import { UpsertFormTemplateRowDocument } from "#/procedures/templates/edit/UpsertFormTemplateRow.generated";
import { FormTemplateDetailsQueryDocument } from "#/procedures/templates/operations/FormTemplateDetailsQuery.generated";
import { type FormTemplate, getEditingId } from "#/procedures/templates/operations/queries";
import { BannerContainer } from "#/ui/feedback/BannerContainer";
import { useHasLeft } from "#/ui/hooks/useHasLeft";
import { useSubmission } from "#/ui/hooks/useSubmission";
import { useNavigationButtonPress } from "#/ui/navigation/useNavigationButtonPress";

const DONE_BUTTON_ID = "SubmitFormTemplateForm";

interface Props {
  componentId: string;
  template: FormTemplate;
}

export function LiveTemplateEditor({ componentId, template }: Props) {
  const { t } = useTranslation();
  const [upsertRow] = useZLMutation(UpsertFormTemplateRowDocument);
  const [archiveRow] = useZLMutation(ArchiveFormTemplateRowDocument);
  const [editTitle] = useZLMutation(EditFormTemplateTitleDocument);
  const client = useApolloClient();
  const { submit } = useSubmission();
  const hasLeft = useHasLeft();
  const templateId = template.id;

  // The draft goes by an id derived from the template's, so the drafts of different templates stay
  // apart.
  const { banner, finishEditing, editing } = useLiveEditing(template, {
    draftId: getEditingId(templateId),
    titleSavedText: t("procedures-form::toast.nameSaved"),
    // Used for new and changed fields alike, as the mutation is an upsert. The answer must hold
    // the row. Here and in the other mutations onError is null, and the result goes back to
    // useLiveEditing.
    saveRow: (input) =>
      runSingleMutation(upsertRow({ variables: { templateId, input } }), {
        requires: "row",
        onError: null,
      }),
    // Goes past the cache, which could otherwise answer with the template as it was before.
    async load() {
      const { data } = await client.query({
        query: FormTemplateDetailsQueryDocument,
        variables: { id: templateId },
        fetchPolicy: "network-only",
      });
      return data?.formTemplate;
    },
    removeRow: (rowId) =>
      runSingleMutation(archiveRow({ variables: { templateId, rowId } }), { onError: null }),
    saveText: (text) =>
      runSingleMutation(editTitle({ variables: { templateId, ...text } }), { onError: null }),
    // Moving goes through the same upsert as saving, but does not require a row in the answer.
    moveRow: (input) => runSingleMutation(upsertRow({ variables: { templateId, input } }), { onError: null }),
  });

  useSubject(template.title);

  async function finish() {
    // Waits for the remaining saves and gets their errors in two groups, because only those of the
    // fields decide about closing.
    const { ofTexts, ofFields } = await finishEditing();
    // Then an alert has told each failure.
    if (hasLeft()) return;
    // The message for a single unnamed field is swapped for one that speaks of all fields. Three
    // unnamed fields thus give the same text three times, which the Set below reduces to one.
    const errors = [...ofTexts, ...ofFields].map((error) =>
      error === t("procedures-form::errors.fieldName") ? t("procedures-form::errors.allFieldName") : error,
    );
    // Closing takes the banner away, perhaps before anybody has read it.
    if (errors.length > 0) showErrorAlert([...new Set(errors)]);
    // Errors in fields keep the screen open so they can be corrected. Errors in the texts alone
    // are told in the alert, and the screen still closes.
    if (ofFields.length === 0) await navigation.closeIfOnTop(componentId);
  }

  // Run through submit, like the other buttons that start asynchronous work.
  useNavigationButtonPress(() => void submit(finish), componentId, DONE_BUTTON_ID);

  return (
    <BannerContainer banner={banner}>
      <FormTemplateFormBuilder
        {...editing}
        componentId={componentId}
        mode="edit"
        insideTemplate
        getSubmitButton={() => makeDoneButton(DONE_BUTTON_ID)}
      />
    </BannerContainer>
  );
}
