import { useState } from "react";
import type { FormUpdate } from "#/data/store/createFormSlice";
import type { MeterForm } from "#/data/store/meterForm";
import { useEntityLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import { getMeterUnitSelect } from "#/layouts/meters";
import { getMeterFormErrors } from "#/meters/form/getMeterFormErrors";
import { MeterFormView } from "#/meters/form/MeterFormView";
import { useDemoModeStop } from "#/onboarding/shared/useDemoModeStop";
import { navigation } from "#/platform/navigation/navigation";
import { useOrganizationExperimentals } from "#/session/organizationExperimentals";
import { getThumbnailLocalIdAndClientAttachmentsForFormChange } from "#/ui/attachments/attachmentsOfForm";
import { useEntityForm } from "#/ui/entities/useEntityForm";
import { BannerContainer } from "#/ui/feedback/BannerContainer";
import { getEquipmentPickers } from "#/workorders/shared/form/getEquipmentPickers";

interface Props {
  componentId: string;
  mode: "create" | "edit";
  /** What was changed. */
  form: Partial<MeterForm>;
  defaultForm: MeterForm;
  isDisabled?: boolean;
  onChange: (update: FormUpdate<MeterForm>) => void;
  onSubmit: () => Promise<unknown>;
}

export function MeterFormContainer({
  componentId,
  mode,
  form,
  defaultForm,
  isDisabled,
  onChange,
  onSubmit,
}: Props) {
  const { t } = useTranslation();
  const labels = useEntityLabels();
  const { meterIoT } = useOrganizationExperimentals();
  const [startsEmpty] = useState(mode === "create" && Object.keys(form).length === 0);
  useDemoModeStop(componentId, "meters");

  const values = { ...defaultForm, ...form };
  const { banner, getError } = useEntityForm({
    componentId,
    submitButtonId: "SubmitMeterForm",
    isEdit: mode === "edit",
    isDisabled,
    attachments: values.clientAttachments,
    errors: getMeterFormErrors(t, labels, values),
    onSubmit,
  });

  return (
    <BannerContainer banner={banner}>
      <MeterFormView
        {...getEquipmentPickers(componentId, values, onChange)}
        componentId={componentId}
        values={values}
        focusesName={startsEmpty}
        offersType={!!meterIoT && mode === "create"}
        getError={getError}
        onChange={onChange}
        onAttachmentsChange={(update) =>
          onChange((draft) =>
            getThumbnailLocalIdAndClientAttachmentsForFormChange(draft, defaultForm, update),
          )
        }
        onGoToMeterUnitPick={() =>
          void navigation.push(
            componentId,
            getMeterUnitSelect({ selectedUnit: values.unit, onChange: (unit) => onChange({ unit }) }),
          )
        }
      />
    </BannerContainer>
  );
}
