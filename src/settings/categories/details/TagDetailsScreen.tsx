import { useEffect, useEffectEvent } from "react";
import { makeMoreFactory } from "#/data/graphql/makeMoreFactory";
import { ZL_PAGINATION_LIMIT } from "#/data/graphql/pagination";
import type { ScreenProps } from "#/layouts/screens";
import type { ComponentProps } from "#/platform/navigation/types";
import { TagDetailsContainerInternal } from "#/settings/categories/details/TagDetailsContainerInternal";
import { TagDetailsMoreQueryDocument } from "#/settings/categories/details/TagDetailsMoreQuery.generated";
import { useTagDetailsQuery } from "#/settings/categories/details/useTagDetailsQuery";
import { usePatchTagList } from "#/settings/categories/usePatchTagList";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";
import { FIRST_WORK_ORDERS } from "#/workorders/shared/rows/workOrderPages";

type Props = ScreenProps["screens.tag.details"] & ComponentProps;

const useMoreWorkOrders = makeMoreFactory(TagDetailsMoreQueryDocument, ZL_PAGINATION_LIMIT.NORMAL)(
  "tag",
  "workOrders",
);

export function TagDetailsScreen({ componentId, tagId }: Props) {
  const { data, onFetchMore, ...query } = useMoreWorkOrders(
    useTagDetailsQuery({ id: tagId, pagination: FIRST_WORK_ORDERS }),
  );
  // If a colleague has deleted the category, take it out of the cached list too, which would go on offering it.
  const { client, loading } = query;
  const isDeleted = !loading && !!data?.tag?.archivedAt;
  const patchTagList = usePatchTagList();
  const leaveList = useEffectEvent(() => patchTagList(client.cache, data?.tag));
  useEffect(() => {
    if (isDeleted) leaveList();
  }, [isDeleted]);

  return (
    <StandardQueryHandlerContainer componentId={componentId} {...query} alwaysRefetchOnAppear>
      {() =>
        data?.tag && (
          <TagDetailsContainerInternal componentId={componentId} tag={data.tag} onFetchMore={onFetchMore} />
        )
      }
    </StandardQueryHandlerContainer>
  );
}
