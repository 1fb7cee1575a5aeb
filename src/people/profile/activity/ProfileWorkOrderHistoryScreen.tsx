import { makeMoreFactory } from "#/data/graphql/makeMoreFactory";
import { DEFAULT_MESSAGE_PAGINATION_LIMIT } from "#/data/graphql/pagination";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import type { PropsOf } from "#/layouts/screens";
import { getWorkOrderDetails } from "#/layouts/workOrders";
import { ProfileWorkOrderHistoryQueryDocument } from "#/people/profile/activity/ProfileWorkOrderHistoryQuery.generated";
import { navigation } from "#/platform/navigation/navigation";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";
import { WorkOrderHistoryList } from "#/workorders/shared/rows/WorkOrderHistoryList";

const pagination = { limit: DEFAULT_MESSAGE_PAGINATION_LIMIT, cursor: "" };
const useMore = makeMoreFactory(ProfileWorkOrderHistoryQueryDocument, pagination.limit)("user", "workOrders");

export function ProfileWorkOrderHistoryScreen({ componentId, userId }: PropsOf<"screens.profile.history">) {
  const { data, onFetchMore, ...request } = useMore(
    useZLQuery(ProfileWorkOrderHistoryQueryDocument, { variables: { id: userId, pagination } }),
  );
  return (
    <StandardQueryHandlerContainer componentId={componentId} {...request}>
      {() =>
        data?.user && (
          <WorkOrderHistoryList
            workOrders={data.user.workOrders?.data}
            onFetchMore={onFetchMore}
            onGoToWorkOrder={(id) => void navigation.push(componentId, getWorkOrderDetails(id))}
          />
        )
      }
    </StandardQueryHandlerContainer>
  );
}
