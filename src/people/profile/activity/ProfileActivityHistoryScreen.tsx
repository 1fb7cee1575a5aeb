import { getShownData } from "#/data/graphql/late/getShownData";
import { makeMoreFactory } from "#/data/graphql/makeMoreFactory";
import { DEFAULT_PAGINATION_LIMIT_FETCH_MORE, ZL_PAGINATION_LIMIT } from "#/data/graphql/pagination";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import type { PropsOf } from "#/layouts/screens";
import { getWorkOrderDetails } from "#/layouts/workOrders";
import { ActivityStream } from "#/messaging/shared/activity/ActivityStream";
import { useActivitySettings } from "#/messaging/shared/activity/useActivitySettings";
import { ProfileActivityQueryDocument } from "#/people/profile/activity/ProfileActivityQuery.generated";
import { navigation } from "#/platform/navigation/navigation";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";

type Props = PropsOf<"screens.profile.activity.history">;

const pagination = { limit: ZL_PAGINATION_LIMIT.VERY_SMALL, cursor: "" };
const useMore = makeMoreFactory(ProfileActivityQueryDocument, DEFAULT_PAGINATION_LIMIT_FETCH_MORE, {
  insertOrder: "END",
})("user", "activity", "thread");

export function ProfileActivityHistoryScreen({ componentId, userId, orgId }: Props) {
  const switches = useActivitySettings();
  const { showComments, showAllUpdates } = switches;
  const { onFetchMore, ...request } = useMore(
    useZLQuery(ProfileActivityQueryDocument, {
      variables: { id: userId, orgId, pagination, showComments, showAllUpdates },
    }),
  );
  // After a tap on a switch, the list and the switches stay on screen until the new answer is there.
  const activity = getShownData(request)?.user?.activity;
  return (
    <StandardQueryHandlerContainer componentId={componentId} {...request}>
      {() =>
        activity && (
          <ActivityStream
            {...switches}
            activity={activity}
            loading={request.loading}
            onGoToWorkOrder={(id) => void navigation.push(componentId, getWorkOrderDetails(id))}
            onFetchMore={onFetchMore}
          />
        )
      }
    </StandardQueryHandlerContainer>
  );
}
