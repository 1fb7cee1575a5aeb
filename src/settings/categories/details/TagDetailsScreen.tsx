import { makeMoreFactory } from "#/data/graphql/makeMoreFactory";
import { ZL_PAGINATION_LIMIT } from "#/data/graphql/pagination";
import type { PropsOf } from "#/layouts/screens";
import { TagDetailsContainerInternal } from "#/settings/categories/details/TagDetailsContainerInternal";
import { TagDetailsMoreQueryDocument } from "#/settings/categories/details/TagDetailsMoreQuery.generated";
import { useTagDetailsQuery } from "#/settings/categories/details/useTagDetailsQuery";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";
import { FIRST_WORK_ORDERS } from "#/workorders/shared/rows/workOrderPages";

const useMoreWorkOrders = makeMoreFactory(TagDetailsMoreQueryDocument, ZL_PAGINATION_LIMIT.NORMAL)(
  "tag",
  "workOrders",
);

export function TagDetailsScreen({ componentId, tagId }: PropsOf<"screens.tag.details">) {
  const { data, onFetchMore, ...query } = useMoreWorkOrders(
    useTagDetailsQuery({ id: tagId, pagination: FIRST_WORK_ORDERS }),
  );

  return (
    <StandardQueryHandlerContainer componentId={componentId} {...query}>
      {() =>
        data?.tag && (
          <TagDetailsContainerInternal componentId={componentId} tag={data.tag} onFetchMore={onFetchMore} />
        )
      }
    </StandardQueryHandlerContainer>
  );
}
