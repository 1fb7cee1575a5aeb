import { useZLQuery } from "#/data/graphql/useZLQuery";
import type { PropsOf } from "#/layouts/screens";
import { PartDetailsContainer } from "#/parts/details/PartDetailsContainer";
import { PartDetailsQueryDocument } from "#/parts/details/PartDetailsQuery.generated";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";

export function PartDetailsScreen({ componentId, partId }: PropsOf<"screens.part.details">) {
  const { data, ...query } = useZLQuery(PartDetailsQueryDocument, { variables: { id: partId } });
  return (
    <StandardQueryHandlerContainer componentId={componentId} {...query}>
      {() =>
        data?.part && (
          <PartDetailsContainer componentId={componentId} part={data.part} onRefetch={query.refetch} />
        )
      }
    </StandardQueryHandlerContainer>
  );
}
