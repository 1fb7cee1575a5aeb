import { useLiveEvents } from "#/data/graphql/useLiveEvents";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import type { PropsOf } from "#/layouts/screens";
import { PartDetailsContainer } from "#/parts/details/PartDetailsContainer";
import { PartDetailsQueryDocument } from "#/parts/details/PartDetailsQuery.generated";
import { PartHistorySubscriptionDocument } from "#/parts/details/PartHistorySubscription.generated";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";

export function PartDetailsScreen({ componentId, partId }: PropsOf<"screens.part.details">) {
  const { data, ...query } = useZLQuery(PartDetailsQueryDocument, { variables: { id: partId } });
  // Each restock adds to the part's history. The event brings the part, which the cache then updates.
  useLiveEvents("partHistorySubscription", PartHistorySubscriptionDocument, { id: partId }, () => {});
  return (
    <StandardQueryHandlerContainer componentId={componentId} {...query}>
      {() => data?.part && <PartDetailsContainer componentId={componentId} part={data.part} />}
    </StandardQueryHandlerContainer>
  );
}
