import { useMeterTriggerForm } from "#/data/store/meterTriggerForm";
import { useWorkOrderForm } from "#/data/store/workOrderForm";
import { useDraftSending } from "#/ui/entities/useDraftSending";
import { useDropDraft } from "#/ui/entities/useDropDraft";

/** The drafts of a trigger and of its work order. Both are dropped with their screen, and sent together. */
export function useTriggerDrafts(triggerFormId: string, templateFormId: string) {
  const { form: trigger = {}, onChangeForm: onChangeTrigger } = useMeterTriggerForm(triggerFormId);
  const { form: template = {}, onChangeForm: onChangeTemplate } = useWorkOrderForm(templateFormId);
  const sendTrigger = useDraftSending(trigger, onChangeTrigger);
  const sendTemplate = useDraftSending(template, onChangeTemplate);
  useDropDraft(() => {
    onChangeTrigger(null);
    onChangeTemplate(null);
  });
  return {
    trigger,
    template,
    templateFormId,
    onChangeTrigger,
    onChangeTemplate,
    sendDrafts: <Run extends { success: boolean }>(request: Promise<Run>) =>
      sendTrigger(sendTemplate(request)),
  };
}

export type TriggerDrafts = ReturnType<typeof useTriggerDrafts>;
