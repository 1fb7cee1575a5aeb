import type { MeterForm } from "#/data/store/meterForm";
import { useTexts } from "#/i18n/entityLabels";
import { getMeterUnitSelect } from "#/layouts/meters";
import { getMeterFormErrors } from "#/meters/form/getMeterFormErrors";
import { MeterFormView } from "#/meters/form/MeterFormView";
import { useDemoModeStop } from "#/onboarding/shared/useDemoModeStop";
import { navigation } from "#/platform/navigation/navigation";
import { useOrganizationExperimentals } from "#/session/organizationExperimentals";
import { type FormDraft, getFormFields } from "#/ui/entities/getFormFields";
import { useEntityForm } from "#/ui/entities/useEntityForm";
import { useEquipmentPickers } from "#/workorders/shared/form/useEquipmentPickers";

interface Props extends FormDraft<MeterForm> {
  mode: "create" | "edit";
  isDisabled?: boolean;
  onSubmit: () => Promise<unknown>;
}

export function MeterFormContainer({ mode, isDisabled, onSubmit, ...draft }: Props) {
  const { componentId } = draft;
  const { t, labels } = useTexts();
  const { meterIoT } = useOrganizationExperimentals();
  useDemoModeStop(componentId, "meters");

  const fields = getFormFields(draft);
  const { values, change } = fields;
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
    <MeterFormView
      {...useEquipmentPickers(componentId, values, change)}
      fields={fields}
      banner={banner}
      offersType={!!meterIoT && mode === "create"}
      getError={getError}
      onGoToMeterUnitPick={() =>
        void navigation.push(
          componentId,
          getMeterUnitSelect({ selectedUnit: values.unit, onChange: (unit) => change({ unit }) }),
        )
      }
    />
  );
}
