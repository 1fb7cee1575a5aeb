import { makeMoreFactory } from "#/data/graphql/makeMoreFactory";
import { DEFAULT_PAGINATION_LIMIT_FETCH_MORE, ZL_PAGINATION_LIMIT } from "#/data/graphql/pagination";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { getMeterReadingDetails } from "#/layouts/meters";
import { isIoTDevice } from "#/meters/measurementTypes";
import { MeterReadingHistoryList } from "#/meters/readings/history/MeterReadingHistoryList";
import { MeterReadingHistoryQueryDocument } from "#/meters/readings/history/MeterReadingHistoryQuery.generated";
import { navigation } from "#/platform/navigation/navigation";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";

interface Props {
  componentId: string;
  meterId: number;
  onShowReadingSheet: () => void;
}

const useMoreReadings = makeMoreFactory(MeterReadingHistoryQueryDocument, ZL_PAGINATION_LIMIT.HUGE)(
  "meter",
  "rawReadings",
);

export function MeterReadingHistoryTab({ componentId, meterId, onShowReadingSheet }: Props) {
  const { data, onFetchMore, ...query } = useMoreReadings(
    useZLQuery(MeterReadingHistoryQueryDocument, {
      variables: { id: meterId, pagination: { limit: DEFAULT_PAGINATION_LIMIT_FETCH_MORE, cursor: "" } },
    }),
  );
  const meter = data?.meter;
  const open = (readingId: string) =>
    void navigation.push(componentId, getMeterReadingDetails(Number(readingId)));

  return (
    <StandardQueryHandlerContainer componentId={componentId} {...query}>
      {() =>
        meter?.rawReadings && (
          <MeterReadingHistoryList
            meterReadings={meter.rawReadings.data}
            unit={meter.unit ?? ""}
            onNavigateToMeterReadingDetails={isIoTDevice(meter) ? undefined : open}
            onShowReadingSheet={meter.canCreateReading ? onShowReadingSheet : undefined}
            onFetchMore={onFetchMore}
          />
        )
      }
    </StandardQueryHandlerContainer>
  );
}
