import { useZLQuery } from "#/data/graphql/useZLQuery";
import type { PropsOf } from "#/layouts/screens";
import { MeterReadingDetailsContainer } from "#/meters/readings/details/MeterReadingDetailsContainer";
import { MeterReadingDetailsQueryDocument } from "#/meters/readings/details/MeterReadingDetailsQuery.generated";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";

type Props = PropsOf<"screens.meter.reading.details">;

export function MeterReadingDetailsScreen({ componentId, meterReadingId }: Props) {
  const { data, ...query } = useZLQuery(MeterReadingDetailsQueryDocument, {
    variables: { id: meterReadingId },
  });
  return (
    <StandardQueryHandlerContainer componentId={componentId} {...query}>
      {() =>
        data?.meterReading && (
          <MeterReadingDetailsContainer
            componentId={componentId}
            meterReading={data.meterReading}
            onRefetch={query.refetch}
          />
        )
      }
    </StandardQueryHandlerContainer>
  );
}
