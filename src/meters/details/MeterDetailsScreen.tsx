import { useZLQuery } from "#/data/graphql/useZLQuery";
import type { ScreenProps } from "#/layouts/screens";
import { MeterDetailsContainer } from "#/meters/details/MeterDetailsContainer";
import { MeterDetailsQueryDocument } from "#/meters/details/MeterDetailsQuery.generated";
import type { ComponentProps } from "#/platform/navigation/types";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";

type Props = ScreenProps["screens.meter.details"] & ComponentProps;

/**
 * Asks anew whenever the person comes back: a work order that they have created or done meanwhile changes the upcoming
 * ones and the last reading.
 */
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
