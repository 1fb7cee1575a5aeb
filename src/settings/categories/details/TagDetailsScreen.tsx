import { makeMoreFactory } from "#/data/graphql/makeMoreFactory";
import { ZL_PAGINATION_LIMIT } from "#/data/graphql/pagination";
import type { ScreenProps } from "#/layouts/screens";
import type { ComponentProps } from "#/platform/navigation/types";
import { TagDetailsContainerInternal } from "#/settings/categories/details/TagDetailsContainerInternal";
import { TagDetailsMoreQueryDocument } from "#/settings/categories/details/TagDetailsMoreQuery.generated";
import { useTagDetailsQuery } from "#/settings/categories/details/useTagDetailsQuery";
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
