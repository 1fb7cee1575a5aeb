import type { MeterTriggerForm } from "#/data/store/meterTriggerForm";
import type { WorkOrderFormDraft } from "#/data/store/workOrderForm";
import { useTexts } from "#/i18n/entityLabels";
import type { Meter } from "#/meters/details/Meter";
import { getTriggerErrors } from "#/meters/triggers/form/getTriggerErrors";
import { MeterTriggerFormView } from "#/meters/triggers/form/MeterTriggerFormView";
import type { TriggerDrafts } from "#/meters/triggers/form/useTriggerDrafts";
import { WorkOrderTemplateFormContainer } from "#/meters/triggers/form/WorkOrderTemplateFormContainer";
import { nextTriggerProjection } from "#/meters/triggers/triggerModel";
import { FormScrollView } from "#/ui/containers/FormScrollView";
import { useEntityForm } from "#/ui/entities/useEntityForm";
import { KeyboardAvoidingWrapper } from "#/ui/inputs/KeyboardAvoidingWrapper";
import { SectionSeparator } from "#/ui/rows/Section";
import { getShownValues } from "#/workorders/shared/form/getShownValues";
import { findMeterError } from "#/workorders/shared/form/procedureOfDraft";

interface Props {
  componentId: string;
  mode: "create" | "edit";
  meter: Meter;
  drafts: TriggerDrafts;
  defaultTrigger: MeterTriggerForm;
  defaultTemplate: WorkOrderFormDraft;
  onSubmit: () => Promise<unknown>;
}

/** When the trigger fires, and below that the work order that it creates. */
export function MeterTriggerFormContainer({
  componentId,
  mode,
  meter,
  drafts,
  defaultTrigger,
  defaultTemplate,
  onSubmit,
}: Props) {
  const { t, labels } = useTexts();
  const values = getShownValues(drafts.trigger, defaultTrigger);
  const { title, clientAttachments } = getShownValues(drafts.template, defaultTemplate);
  const { getError } = useEntityForm({
    componentId,
    submitButtonId: "SubmitMeterTriggerForm",
    isEdit: mode === "edit",
    attachments: clientAttachments,
    errors: {
      ...getTriggerErrors(t, values, title),
      // What is stored already keeps nobody from correcting a figure.
      inputForm: findMeterError(t, labels, drafts.template.inputForm),
    },
    onSubmit,
  });

  return (
    <KeyboardAvoidingWrapper>
      <FormScrollView backgroundColor="backgroundDefault">
        <MeterTriggerFormView
          meter={meter}
          values={values}
          projection={nextTriggerProjection(drafts.trigger, defaultTrigger, meter.lastReading?.value)}
          isNextValueTyped={drafts.trigger.nextTriggerValue !== undefined}
          getError={getError}
          onChange={drafts.onChangeTrigger}
        />
        <SectionSeparator type="double" />
        <WorkOrderTemplateFormContainer
          componentId={componentId}
          mode={mode}
          formId={drafts.templateFormId}
          form={drafts.template}
          defaultForm={defaultTemplate}
          errors={{ title: getError("title"), inputForm: getError("inputForm") }}
          onChange={drafts.onChangeTemplate}
        />
      </FormScrollView>
    </KeyboardAvoidingWrapper>
  );
}
