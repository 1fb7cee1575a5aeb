import { useZLQuery } from "#/data/graphql/useZLQuery";
import type { PropsOf } from "#/layouts/screens";
import { MeterDetailsContainer } from "#/meters/details/MeterDetailsContainer";
import { MeterDetailsQueryDocument } from "#/meters/details/MeterDetailsQuery.generated";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";

/**
 * Asks anew whenever the person comes back: a work order that they have created or done meanwhile changes the upcoming
 * ones and the last reading.
 */
export function MeterDetailsScreen({ componentId, meterId }: PropsOf<"screens.meter.details">) {
  const { data, ...query } = useZLQuery(MeterDetailsQueryDocument, { variables: { id: meterId } });
  return (
    <StandardQueryHandlerContainer componentId={componentId} {...query}>
      {() =>
        data?.meter && (
          <MeterDetailsContainer componentId={componentId} meter={data.meter} onRefetch={query.refetch} />
        )
      }
    </StandardQueryHandlerContainer>
  );
}
