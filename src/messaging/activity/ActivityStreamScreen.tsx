/*
 * Shows the organization's activity and opens a work order when one is tapped. The two choices of
 * what to show come from useActivitySettings and flow two ways: into the query as variables, and
 * into ActivityStream together with the rest of the settings.
 */
import { getWorkOrderDetails } from "#/layouts/workOrders";
import { ActivityStream } from "#/messaging/shared/activity/ActivityStream";
import { useActivitySettings } from "#/messaging/shared/activity/useActivitySettings";
import {
  PAGE_SIZE,
  useOrganizationActivityStreamQuery,
} from "#/messaging/shared/activity/useOrganizationActivityStreamQuery";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentProps } from "#/platform/navigation/types";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";

/**
 * The componentId is needed for more than the query handler: the work order is pushed on this
 * screen's own stack.
 */
export function ActivityStreamScreen({ componentId }: ComponentProps) {
  const { organization } = useAuthUserRole();
  // Kept whole as well as taken apart below, because the stream gets all of it through a spread.
  const settings = useActivitySettings();
  const { showComments, showAllUpdates } = settings;
  // Asks for one page of PAGE_SIZE entries; later pages come through onFetchMore. The organization
  // may be undefined, and its id is then passed on as undefined.
  const { data, previousData, loading, error, refetch, onFetchMore } = useOrganizationActivityStreamQuery(
    { pagination: { cursor: "", limit: PAGE_SIZE }, showComments, showAllUpdates },
    organization?.id,
  );
  // The check boxes stay under the finger while the other choice loads.
  const activity = (data ?? (loading ? previousData : undefined))?.me?.organization?.history;

  // Earlier data stands in only while loading is true, so after a failed load without data there
  // is no activity and the stream isn't drawn. A refetch is handed both to the handler and to the
  // stream.
  return (
    <StandardQueryHandlerContainer {...{ componentId, loading, error, refetch }}>
      {() =>
        activity && (
          <ActivityStream
            {...settings}
            {...{ activity, loading, onFetchMore }}
            onRefetch={refetch}
            onGoToWorkOrder={(id) => void navigation.push(componentId, getWorkOrderDetails(id))}
          />
        )
      }
    </StandardQueryHandlerContainer>
  );
}
