import { makeMoreFactory } from "#/data/graphql/makeMoreFactory";
import { DEFAULT_PAGINATION_LIMIT_FETCH_MORE, ZL_PAGINATION_LIMIT } from "#/data/graphql/pagination";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { useTexts } from "#/i18n/entityLabels";
import type { PropsOf } from "#/layouts/screens";
import { MeterSubList } from "#/meters/MeterSubList";
import { MeterTriggerItem } from "#/meters/triggers/list/MeterTriggerItem";
import { MeterTriggerListQueryDocument } from "#/meters/triggers/list/MeterTriggerListQuery.generated";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";

const useMoreTriggers = makeMoreFactory(MeterTriggerListQueryDocument, DEFAULT_PAGINATION_LIMIT_FETCH_MORE)(
  "meter",
  "triggers",
);

export function MeterTriggerListScreen({ componentId, meterId }: PropsOf<"screens.meter.triggers">) {
  const { t, labels } = useTexts();
  const { data, onFetchMore, ...query } = useMoreTriggers(
    useZLQuery(MeterTriggerListQueryDocument, {
      variables: { id: meterId, pagination: { limit: ZL_PAGINATION_LIMIT.BIG, cursor: "" } },
    }),
  );
  const meter = data?.meter;
  return (
    <StandardQueryHandlerContainer componentId={componentId} {...query}>
      {() =>
        meter?.triggers && (
          <MeterSubList
            rows={meter.triggers.data}
            empty={{ title: t("meters::noTrigger", labels) }}
            renderRow={(trigger) => (
              <MeterTriggerItem componentId={componentId} meter={meter} meterTrigger={trigger} />
            )}
            onFetchMore={onFetchMore}
          />
        )
      }
    </StandardQueryHandlerContainer>
  );
}
