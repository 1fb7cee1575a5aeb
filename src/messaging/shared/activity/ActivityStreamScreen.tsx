/*
 * Loads the activity of the organization and connects it with the settings that shape it. Both
 * flags are part of the query's variables, and the same settings go on to the stream, whose check
 * boxes change them. A tap there thus leads to another query, and its answer comes back down as
 * the new activity.
 */
import { getShownData } from "#/data/graphql/late/getShownData";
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

export function ActivityStreamScreen({ componentId }: ComponentProps) {
  const { organization } = useAuthUserRole();
  const settings = useActivitySettings();
  const { showComments, showAllUpdates } = settings;
  // `onFetchMore` is set apart because it is meant for the end of the stream, while the rest of
  // the request goes to the query handler.
  const { onFetchMore, ...request } = useOrganizationActivityStreamQuery(
    { pagination: { cursor: "", limit: PAGE_SIZE }, showComments, showAllUpdates },
    organization?.id,
  );
  // Keeps the earlier answer while another choice loads, so that the check boxes stay where they are.
  const activity = getShownData(request)?.me?.organization?.history;

  // `loading` reaches the stream as well as the handler, so that its small loader can show that a
  // new answer is on the way while the earlier one is still on the screen.
  return (
    <StandardQueryHandlerContainer componentId={componentId} {...request}>
      {() =>
        activity && (
          <ActivityStream
            {...settings}
            {...{ activity, onFetchMore }}
            loading={request.loading}
            onGoToWorkOrder={(id) => void navigation.push(componentId, getWorkOrderDetails(id))}
          />
        )
      }
    </StandardQueryHandlerContainer>
  );
}
