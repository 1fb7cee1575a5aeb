import { useZLQuery } from "#/data/graphql/useZLQuery";
import type { PropsOf } from "#/layouts/screens";
import { MeterDetailsQueryDocument } from "#/meters/details/MeterDetailsQuery.generated";
import { MeterTriggerFormContainer } from "#/meters/triggers/form/MeterTriggerFormContainer";
import { useTriggerDrafts } from "#/meters/triggers/form/useTriggerDrafts";
import { DEFAULT_WORK_ORDER_TEMPLATE_FORM } from "#/meters/triggers/save/getTemplateForm";
import { useCreateTrigger } from "#/meters/triggers/save/useCreateTrigger";
import { DEFAULT_METER_TRIGGER_FORM } from "#/meters/triggers/triggerModel";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";
import { getShownValues } from "#/workorders/shared/form/getShownValues";

export function MeterTriggerCreateScreen({ componentId, meterId }: PropsOf<"screens.meter.trigger.create">) {
  const { data, ...query } = useZLQuery(MeterDetailsQueryDocument, { variables: { id: meterId } });
  const formId = `newMeterTrigger-${meterId}`;
  const drafts = useTriggerDrafts(formId, formId);
  const create = useCreateTrigger(componentId, meterId, drafts);
  const meter = data?.meter;
  const equipment = { asset: meter?.asset, location: meter?.location };

  return (
    <StandardQueryHandlerContainer componentId={componentId} {...query}>
      {() =>
        meter && (
          <MeterTriggerFormContainer
            componentId={componentId}
            mode="create"
            meter={meter}
            drafts={drafts}
            defaultTrigger={DEFAULT_METER_TRIGGER_FORM}
            defaultTemplate={{ ...DEFAULT_WORK_ORDER_TEMPLATE_FORM, ...equipment }}
            onSubmit={() => create(getShownValues(drafts.template, equipment))}
          />
        )
      }
    </StandardQueryHandlerContainer>
  );
}
