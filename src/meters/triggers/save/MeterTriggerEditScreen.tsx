import { hasChanges } from "#/data/graphql/hasChanges";
import { createOnce, isNamed } from "#/data/graphql/late/createOnce";
import { useSentNote } from "#/data/graphql/late/useSentNote";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import type { PropsOf } from "#/layouts/screens";
import { MeterDetailsQueryDocument } from "#/meters/details/MeterDetailsQuery.generated";
import { MeterTriggerFormContainer } from "#/meters/triggers/form/MeterTriggerFormContainer";
import { useTriggerDrafts } from "#/meters/triggers/form/useTriggerDrafts";
import { EditMeterTriggerDocument } from "#/meters/triggers/save/EditMeterTrigger.generated";
import { EditWorkOrderTemplateDocument } from "#/meters/triggers/save/EditWorkOrderTemplate.generated";
import { getTemplateForm, joinProcedure } from "#/meters/triggers/save/getTemplateForm";
import { MeterTriggerDetailsQueryDocument } from "#/meters/triggers/save/MeterTriggerDetailsQuery.generated";
import { getProcedureChoice, getTemplateChanges } from "#/meters/triggers/save/templateInputs";
import {
  getDefaultMeterTriggerForm,
  getMeterTriggerUpdateObject,
  joinRule,
} from "#/meters/triggers/triggerModel";
import { Analytics } from "#/outside/Analytics";
import { navigation } from "#/platform/navigation/navigation";
import { findOwnTemplates } from "#/procedures/shared/findOwnTemplates";
import { refuseDeleted } from "#/ui/entities/refuseDeleted";
import { useMergedDraft } from "#/ui/entities/useMergedDraft";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";

type Props = PropsOf<"screens.meter.trigger.edit">;

export function MeterTriggerEditScreen({ componentId, meterId, meterTriggerId, missing }: Props) {
  const triggerQuery = useZLQuery(MeterTriggerDetailsQueryDocument, { variables: { id: meterTriggerId } });
  const meterQuery = useZLQuery(MeterDetailsQueryDocument, { variables: { id: meterId } });
  const drafts = useTriggerDrafts(String(meterTriggerId), `WorkOrderTemplateForm-${meterTriggerId}`, missing);
  const [editMeterTrigger] = useZLMutation(EditMeterTriggerDocument);
  const [editWorkOrderTemplate] = useZLMutation(EditWorkOrderTemplateDocument);
  const note = useSentNote();
  const meter = meterQuery.data?.meter;
  const stored = triggerQuery.data?.meterTrigger;
  const storedTemplate = stored?.workOrderTemplate;

  const { sendMerged: sendTrigger, onChangeForm: onChangeTrigger } = useMergedDraft(
    { formKey: `trigger-${meterTriggerId}`, form: drafts.trigger, onChangeForm: drafts.onChangeTrigger },
    triggerQuery,
    ({ meterTrigger }) => meterTrigger && getDefaultMeterTriggerForm(meterTrigger),
    joinRule,
  );
  const { sendMerged: sendTemplate, onChangeForm: onChangeTemplate } = useMergedDraft(
    {
      formKey: `trigger-${meterTriggerId}/template`,
      form: drafts.template,
      onChangeForm: drafts.onChangeTemplate,
    },
    triggerQuery,
    (data) => data.meterTrigger?.workOrderTemplate && getTemplateForm(data.meterTrigger.workOrderTemplate),
    joinProcedure,
  );

  const send = (workOrderTemplateId: number) =>
    sendTemplate((template) =>
      sendTrigger(async (trigger, fresh): Promise<{ data?: { saved?: object | null }; error?: Error }> => {
        if (fresh?.meterTrigger?.archivedAt) return refuseDeleted(fresh.meterTrigger.name ?? "");
        const before = getDefaultMeterTriggerForm(fresh?.meterTrigger ?? stored ?? {});
        const meterTrigger = getMeterTriggerUpdateObject(trigger, template, drafts.trigger, before);
        if (hasChanges(meterTrigger)) {
          const { data } = await editMeterTrigger({ variables: { input: { meterTriggerId, meterTrigger } } });
          if (!data?.editMeterTrigger?.success) return { data: { saved: data?.editMeterTrigger } };
        }
        const { saveFormAsTemplate } = drafts.template;
        const latest = fresh?.meterTrigger?.workOrderTemplate;
        // Whoever has changed nothing may still want a template of it, which is made of what is sent.
        const kept = saveFormAsTemplate && latest ? getTemplateForm(latest).inputForm : undefined;
        const input = {
          workOrderTemplateId,
          workOrderTemplate: getTemplateChanges(template),
          saveProcedureAsTemplate: !!saveFormAsTemplate,
          ...getProcedureChoice(template.inputForm === undefined ? kept : template.inputForm),
        };
        // Sent again as it was, the procedure would be saved as another template.
        const { data } = await createOnce(note, input, {
          findAlike: async ({ procedure, saveProcedureAsTemplate }, errand) =>
            procedure && saveProcedureAsTemplate
              ? (await findOwnTemplates(procedure.title, errand)).filter(isNamed(procedure.title))
              : [],
          send: () => editWorkOrderTemplate({ variables: { input } }),
          isOnly: true,
          async edit(_, changes) {
            const saveProcedureAsTemplate = !!saveFormAsTemplate && "procedure" in changes;
            const variables = { input: { ...input, saveProcedureAsTemplate } };
            return (await editWorkOrderTemplate({ variables })).data?.editWorkOrderTemplate;
          },
          toAnswer: (editWorkOrderTemplate) => ({ data: { editWorkOrderTemplate } }),
        });
        return { data: { saved: data?.editWorkOrderTemplate } };
      }),
    );

  async function update(workOrderTemplateId: number) {
    const saved = await drafts.saveDrafts(runSingleMutation(send(workOrderTemplateId)));
    if (!saved) return;
    const hasManualTriggerValue = !!drafts.trigger.nextTriggerValue;
    Analytics.trackMutation("meterTrigger.edit", {
      meterTriggerId,
      workOrderTemplateId,
      hasManualTriggerValue,
    });
    await navigation.close(componentId);
  }

  return (
    <StandardQueryHandlerContainer
      componentId={componentId}
      loading={triggerQuery.loading || meterQuery.loading}
      error={triggerQuery.error ?? meterQuery.error}
      refetch={() => Promise.all([triggerQuery.refetch(), meterQuery.refetch()])}
    >
      {() =>
        meter &&
        storedTemplate && (
          <MeterTriggerFormContainer
            componentId={componentId}
            mode="edit"
            meter={meter}
            drafts={{ ...drafts, onChangeTrigger, onChangeTemplate }}
            defaultTrigger={getDefaultMeterTriggerForm(stored)}
            defaultTemplate={getTemplateForm(storedTemplate)}
            onSubmit={() => update(storedTemplate.id)}
          />
        )
      }
    </StandardQueryHandlerContainer>
  );
}
