import { useMeterTriggerForm } from "#/data/store/meterTriggerForm";
import { useDropDraft } from "#/ui/entities/useDropDraft";
import { useWorkOrderForm } from "#/workorders/shared/form/useWorkOrderForm";

/** The drafts of a trigger and of its work order. Both are dropped with their screen, and sent together. */
export function useTriggerDrafts(triggerFormId: string, templateFormId: string) {
  const { form: trigger = {}, onChangeForm: onChangeTrigger } = useMeterTriggerForm(triggerFormId);
  const { form: template = {}, onChangeForm: onChangeTemplate } = useWorkOrderForm(templateFormId);
  useDropDraft(() => {
    onChangeTrigger(null);
    onChangeTemplate(null);
  });
  return { trigger, template, templateFormId, onChangeTrigger, onChangeTemplate };
}

export type TriggerDrafts = ReturnType<typeof useTriggerDrafts>;
