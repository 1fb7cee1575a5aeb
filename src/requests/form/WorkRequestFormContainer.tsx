import { refetchShown } from "#/data/graphql/refetchShown";
import type { FormUpdate, Held } from "#/data/store/createFormSlice";
import type { WorkRequestFormDraft } from "#/data/store/workRequestForm";
import { useEntityLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import { useAppearance } from "#/platform/navigation/useAppearance";
import { WorkRequestFormView } from "#/requests/form/WorkRequestFormView";
import { useShouldShowField } from "#/requests/shared/useShouldShowField";
import { getThumbnailLocalIdAndClientAttachmentsForFormChange } from "#/ui/attachments/attachmentsOfForm";
import { useEntityForm } from "#/ui/entities/useEntityForm";
import { BannerContainer } from "#/ui/feedback/BannerContainer";
import { useEquipmentPickers } from "#/workorders/shared/form/useEquipmentPickers";
import { getShownValues } from "#/workorders/shared/form/getShownValues";

interface Props {
  componentId: string;
  form: Held<WorkRequestFormDraft>;
  /** The stored request; absent while one is created. */
  defaultForm?: WorkRequestFormDraft;
  isDisabled?: boolean;
  onChange: (update: FormUpdate<WorkRequestFormDraft>) => void;
  /** Sends, tells a failure, and closes the form after a success. */
  onSubmit: () => Promise<unknown>;
}

/** The form of a new and of a stored request. */
export function WorkRequestFormContainer({
  componentId,
  form,
  defaultForm,
  isDisabled,
  onChange,
  onSubmit,
}: Props) {
  const { t } = useTranslation();
  const request = useEntityLabels().request.toLowerCase();
  const shouldShowField = useShouldShowField();
  const values = getShownValues(form, defaultForm ?? {});
  // An administrator may have changed them since the app has started, days ago.
  useAppearance(componentId, { onAppear: () => void refetchShown("OrganizationWorkRequestFormFieldsQuery") });
  const { banner, getError } = useEntityForm({
    componentId,
    submitButtonId: "SubmitWorkRequestForm",
    isEdit: !!defaultForm,
    isDisabled,
    attachments: values.clientAttachments,
    errors: { title: values.title?.trim() ? null : t("work-requests-form::errors.title", { request }) },
    onSubmit,
  });

  return (
    <BannerContainer banner={banner}>
      <WorkRequestFormView
        {...useEquipmentPickers(componentId, values, onChange, form.base)}
        componentId={componentId}
        values={values}
        titleError={getError("title")}
        shouldShowField={shouldShowField}
        onChange={onChange}
        onAttachmentsChange={(update) =>
          onChange((old) => getThumbnailLocalIdAndClientAttachmentsForFormChange(old, defaultForm, update))
        }
      />
    </BannerContainer>
  );
}
