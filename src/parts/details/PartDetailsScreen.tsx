import { useZLQuery } from "#/data/graphql/useZLQuery";
import type { ScreenProps } from "#/layouts/screens";
import { PartDetailsContainer } from "#/parts/details/PartDetailsContainer";
import { PartDetailsQueryDocument } from "#/parts/details/PartDetailsQuery.generated";
import type { ComponentProps } from "#/platform/navigation/types";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";

type Props = ScreenProps["screens.part.details"] & ComponentProps;

export function PartDetailsScreen({ componentId, partId }: Props) {
  const { data, ...query } = useZLQuery(PartDetailsQueryDocument, { variables: { id: partId } });
  return (
    <StandardQueryHandlerContainer componentId={componentId} alwaysRefetchOnAppear {...query}>
      {() =>
        data?.part && (
          <PartDetailsContainer componentId={componentId} part={data.part} onRefetch={query.refetch} />
        )
      }
    </StandardQueryHandlerContainer>
  );
}
