import { useZLQuery } from "#/data/graphql/useZLQuery";
import type { ScreenProps } from "#/layouts/screens";
import { MeterDetailsContainer } from "#/meters/details/MeterDetailsContainer";
import { MeterDetailsQueryDocument } from "#/meters/details/MeterDetailsQuery.generated";
import type { ComponentProps } from "#/platform/navigation/types";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";

type Props = ScreenProps["screens.meter.details"] & ComponentProps;

/** Asks anew on each return: a work order that was made or done above changes what is upcoming, and the last reading. */
export function MeterDetailsScreen({ componentId, meterId }: Props) {
  const { data, ...query } = useZLQuery(MeterDetailsQueryDocument, { variables: { id: meterId } });
  return (
    <StandardQueryHandlerContainer componentId={componentId} alwaysRefetchOnAppear {...query}>
      {() =>
        data?.meter && (
          <MeterDetailsContainer componentId={componentId} meter={data.meter} onRefetch={query.refetch} />
        )
      }
    </StandardQueryHandlerContainer>
  );
}
