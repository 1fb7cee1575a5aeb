import { useRef } from "react";
import type { MutationRun } from "#/data/graphql/runSingleMutation";
import { type MeterTriggerForm, meterTriggerForm } from "#/data/store/meterTriggerForm";
import { workOrderForm } from "#/data/store/workOrderForm";
import { useDraft } from "#/ui/entities/useDraft";
import { askAboutDraft } from "#/ui/feedback/askAboutDraft";
import { useDidMount } from "#/ui/hooks/useDidMount";

/** The drafts of a trigger and of its work order, which are one form to the person. `start` is what the trigger lacks. */
export function useTriggerDrafts(
  triggerFormId: string,
  templateFormId: string,
  start?: Partial<MeterTriggerForm>,
) {
  const unfinished = useRef<(() => void)[]>([]);
  const onUnfinished = (startOver: () => void) => void unfinished.current.push(startOver);
  const trigger = useDraft(meterTriggerForm, triggerFormId, { start, onUnfinished });
  const template = useDraft(workOrderForm, templateFormId, { onUnfinished });
  useDidMount(() => {
    if (unfinished.current.length > 0)
      askAboutDraft(() => unfinished.current.forEach((startOver) => startOver()));
  });
  return {
    trigger: trigger.form,
    template: template.form,
    templateFormId: template.id,
    onChangeTrigger: trigger.onChangeForm,
    onChangeTemplate: template.onChangeForm,
    saveDrafts: <Response>(request: Promise<MutationRun<Response>>) =>
      trigger.saveDraft(template.sendDraft(request)),
  };
}

export type TriggerDrafts = ReturnType<typeof useTriggerDrafts>;
