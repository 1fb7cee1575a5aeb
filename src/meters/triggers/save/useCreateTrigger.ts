/*
 * Creates a meter trigger together with the template of its work order, then closes the form. The
 * form's values are split into a rule, which goes out with the creation, and data points with a
 * period, which a following edit adds. createOnce gets the callbacks that send the creation, look
 * for a trigger that is already there, and edit that one instead. If saving gives nothing back,
 * the form stays open; if just the following edit fails, the person is moved to the editor of the
 * trigger that now exists.
 */
import { createOnce } from "#/data/graphql/late/createOnce";
import { PAGE_SIZE } from "#/data/graphql/pagination";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import type { ICreateMeterTriggerInput } from "#/data/schema.generated";
import type { WorkOrderFormDraft } from "#/data/store/workOrderForm";
import { getEditMeterTrigger } from "#/layouts/meters";
import type { TriggerDrafts } from "#/meters/triggers/form/useTriggerDrafts";
import { MeterTriggerListQueryDocument } from "#/meters/triggers/list/MeterTriggerListQuery.generated";
import { updateCachedTriggers } from "#/meters/triggers/list/updateCachedTriggers";
import { CreateMeterTriggerDocument } from "#/meters/triggers/save/CreateMeterTrigger.generated";
import { EditMeterTriggerDocument } from "#/meters/triggers/save/EditMeterTrigger.generated";
import { EditWorkOrderTemplateDocument } from "#/meters/triggers/save/EditWorkOrderTemplate.generated";
import {
  getNewTemplate,
  getProcedureChoice,
  getTemplateChanges,
} from "#/meters/triggers/save/templateInputs";
import { getMeterTriggerUpdateObject } from "#/meters/triggers/triggerModel";
import { Analytics } from "#/outside/Analytics";
import { findStack } from "#/platform/navigation/tree";
import { getTree, navigation } from "#/platform/navigation/navigation";

/** Gives the function that creates the trigger with its work order's template, and closes the form. */
export function useCreateTrigger(
  componentId: string,
  meterId: number,
  { trigger, onChangeTrigger, saveDrafts }: TriggerDrafts,
) {
  const [editMeterTrigger] = useZLMutation(EditMeterTriggerDocument);
  const [editWorkOrderTemplate] = useZLMutation(EditWorkOrderTemplateDocument);
  const [createMeterTrigger] = useZLMutation(CreateMeterTriggerDocument, {
    // The new trigger reaches the cached lists from the answer itself; an answer without data
    // hands on undefined.
    update: (cache, { data }) => updateCachedTriggers(cache, data?.createMeterTrigger?.meterTrigger),
  });

  /**
   * The trigger exists, but without its data points and period. A second press must not create another trigger, so the
   * person goes on in the form that edits this one, where the missing values are filled in already.
   */
  async function continueInEditor(meterTriggerId: number) {
    // Looked up before the close, because the stack is found through the form's own id, which
    // can't be relied on once the form is gone.
    const stack = findStack(getTree(), componentId);
    const { dataPointsNumerator, dataPointsDenominator, period } = trigger;
    const missing = { dataPointsNumerator, dataPointsDenominator, period };
    await navigation.close(componentId);
    // Without a stack the form has just closed, and the trigger stays without the missing values.
    if (stack) await navigation.push(stack.id, getEditMeterTrigger({ meterId, meterTriggerId, missing }));
  }

  return async function create(template: WorkOrderFormDraft) {
    // The rule keeps name, condition, amount and nextTriggerValue. The period is in seconds by
    // now: "1.67" has become 100, and an empty text null.
    const { dataPoints, period, ...rule } = getMeterTriggerUpdateObject(trigger, template);
    const workOrder = {
      workOrderTemplate: getNewTemplate(template),
      saveProcedureAsTemplate: template.saveFormAsTemplate,
      ...getProcedureChoice(template.inputForm ?? undefined),
    };
    const input = { meterTrigger: { ...rule, meterId }, ...workOrder };
    const pending = createOnce({ form: trigger, onChangeForm: onChangeTrigger }, input, {
      // Candidates are the first page of this meter's triggers, at most PAGE_SIZE of them; without
      // a meter there are none.
      async findAlike(_, errand) {
        const variables = { id: meterId, pagination: { limit: PAGE_SIZE } };
        const { meter } = await errand.query(MeterTriggerListQueryDocument, variables);
        return meter?.triggers?.data ?? [];
      },
      // Amount and condition decide alone. Title and next value may differ, as the edit below
      // sends the current ones.
      isAlike: (made, { meterTrigger: { amount, condition } }) =>
        made.amount === amount && made.condition === condition,
      send: () => createMeterTrigger({ variables: { input } }),
      // What remains as procedure, once the rule and the template's values are taken out, is used
      // just to see whether it has keys. The values that are sent come from the form's rule and
      // template.
      async edit({ id: meterTriggerId }, { meterTrigger: _rule, workOrderTemplate: _values, ...procedure }) {
        const { data } = await editMeterTrigger({
          variables: { input: { meterTriggerId, meterTrigger: rule } },
        });
        // The template's id comes with the answer to the first edit, so the two edits can't run
        // side by side. Without an id, the first edit's result is the outcome.
        const workOrderTemplateId = data?.editMeterTrigger?.meterTrigger?.workOrderTemplate?.id;
        if (!workOrderTemplateId) return data?.editMeterTrigger;
        // Unlike a creation, an edit names what the person has taken out since.
        const changes = {
          workOrderTemplate: getTemplateChanges(template),
          // Sent again as it was, the procedure would be saved as another template.
          ...(Object.keys(procedure).length > 0 && {
            saveProcedureAsTemplate: template.saveFormAsTemplate,
            ...getProcedureChoice(template.inputForm),
          }),
        };
        const edited = await editWorkOrderTemplate({
          variables: { input: { workOrderTemplateId, ...changes } },
        });
        return edited.data?.editWorkOrderTemplate;
      },
      // Gives an edit's outcome the shape of a creation's answer, so that the code below finds
      // meterTrigger whichever way was taken.
      toAnswer: (outcome, meterTrigger) => ({ data: { createMeterTrigger: { ...outcome, meterTrigger } } }),
    });
    const saved = await saveDrafts(runSingleMutation(pending, { requires: "meterTrigger" }));
    if (!saved) return;
    // Tracked before the data points are added, so the creation counts even if that edit fails.
    trackCreation(input);

    // The service may not accept data points and a period on create, so an edit adds them.
    const meterTriggerId = saved.meterTrigger?.id;
    // Without data points and with a period of null there is nothing to add, and the form closes
    // at once.
    if (meterTriggerId && (dataPoints || period)) {
      const adding = editMeterTrigger({
        variables: { input: { meterTriggerId, meterTrigger: { dataPoints, period } } },
      });
      const added = await runSingleMutation(adding);
      // continueInEditor closes the form itself, so the close below must not run as well.
      if (!added.success) return continueInEditor(meterTriggerId);
    }
    await navigation.close(componentId);
  };
}

/**
 * Ids are reduced to counts and flags. A next value that was left empty is undefined here and
 * doesn't count as manual, while a typed 0 does.
 */
const trackCreation = ({ meterTrigger, workOrderTemplate: template, ...input }: ICreateMeterTriggerInput) =>
  Analytics.trackMutation("meterTrigger.create", {
    amount: meterTrigger?.amount,
    condition: meterTrigger?.condition,
    hasManualTriggerValue: meterTrigger?.nextTriggerValue !== undefined,
    assigneeCount: template?.assigneeIds?.length,
    attachmentCount: template?.attachments?.length,
    partsUsedCount: template?.partsUsed?.length,
    tagCount: template?.tagIds?.length,
    teamCount: template?.teamIds?.length,
    vendorCount: template?.vendorIds?.length,
    hasAsset: !!template?.assetId,
    hasDescription: !!template?.description,
    hasLocation: !!template?.locationId,
    hasProcedure: !!input.procedure,
    priority: template?.priority,
    saveProcedureAsTemplate: input.saveProcedureAsTemplate,
  });
