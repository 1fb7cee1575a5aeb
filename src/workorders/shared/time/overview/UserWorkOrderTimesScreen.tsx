import { useState } from "react";
import { makeMoreFactory } from "#/data/graphql/makeMoreFactory";
import { ZL_PAGINATION_LIMIT } from "#/data/graphql/pagination";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { IPaginationCursorType, IWorkOrderStatus } from "#/data/schema.generated";
import { forgetCorrection } from "#/data/store/corrections";
import { workOrderTimeForm } from "#/data/store/workOrderTimeForm";
import { formatDuration2 } from "#/i18n/durations";
import { useTranslation } from "#/i18n/i18n";
import type { PropsOf } from "#/layouts/screens";
import { BannerContainer } from "#/ui/feedback/BannerContainer";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";
import { useEntryOptions } from "#/workorders/details/entries/useEntryOptions";
import { useRefreshQueries } from "#/workorders/details/entries/useRefreshQueries";
import { ArchiveWorkOrderTimeDocument } from "#/workorders/shared/time/overview/ArchiveWorkOrderTime.generated";
import { ProvideTimeCreation } from "#/workorders/shared/time/overview/ProvideTimeCreation";
import { UserWorkOrderTimeList } from "#/workorders/shared/time/overview/UserWorkOrderTimeList";
import { WorkOrderTimeListByWorkOrderQueryDocument } from "#/workorders/shared/time/overview/WorkOrderTimeListByWorkOrderQuery.generated";
import { WorkOrderTimeSheetEditContainer } from "#/workorders/shared/time/overview/WorkOrderTimeSheetEditContainer";
import { WorkOrderTimeTypeSummaryQueryDocument } from "#/workorders/shared/time/overview/WorkOrderTimeTypeSummaryQuery.generated";
import { getTimeTypeLabel2 } from "#/workorders/shared/time/timeTypes";
import { WorkOrderTimePermissionQueryDocument } from "#/workorders/shared/time/WorkOrderTimePermissionQuery.generated";
import type { IWorkOrderTimeListItemFragment } from "#/workorders/shared/time/WorkOrderTimeListItem.generated";

type Props = PropsOf<"screens.workorder.user.workordertimes">;

const FIRST_PAGE = { cursor: "", cursorType: IPaginationCursorType.Date, limit: ZL_PAGINATION_LIMIT.BIG };
const useMore = makeMoreFactory(WorkOrderTimeListByWorkOrderQueryDocument, FIRST_PAGE.limit)(
  "workOrder",
  "timeInfo",
  "trackedTimes",
);

/** The time that one person has logged on a work order. */
export function UserWorkOrderTimesScreen({ componentId, workOrderId, user }: Props) {
  const { t, i18n } = useTranslation();
  const filters = { userId: user.id };
  const { data, onFetchMore, ...query } = useMore(
    useZLQuery(WorkOrderTimeListByWorkOrderQueryDocument, {
      variables: { id: workOrderId, filters, pagination: FIRST_PAGE },
    }),
  );
  const workOrder = data?.workOrder;
  const [archiveTime] = useZLMutation(ArchiveWorkOrderTimeDocument);
  const [edited, setEdited] = useState<IWorkOrderTimeListItemFragment>();
  // An edit may move an entry to another category or person, of which its answer says nothing.
  const refresh = useRefreshQueries(
    workOrderId,
    componentId,
    [WorkOrderTimeTypeSummaryQueryDocument, WorkOrderTimePermissionQueryDocument],
    query.refetch,
  );

  const { banner, getOnPress } = useEntryOptions<IWorkOrderTimeListItemFragment>({
    status: workOrder?.status ?? IWorkOrderStatus.Done,
    getName: ({ type, duration }) =>
      t("work-orders-time::timeTypeOfDuration", {
        typeLabel: getTimeTypeLabel2(i18n, type),
        duration: formatDuration2(i18n, duration),
      }),
    getAnswers: (verb) => [t("actions.cancel"), verb],
    onEdit: setEdited,
    archive: ({ id: workOrderTimeId, type }, archive, onError) =>
      runSingleMutation(
        archiveTime({
          variables: {
            workOrderTimeId,
            archive,
            filters,
            timeSummariesFilters: { type },
            pagination: FIRST_PAGE,
          },
        }),
        {
          addsTo: workOrderId,
          onSuccess: () => forgetCorrection(workOrderTimeForm, workOrderId, workOrderTimeId),
          onError,
        },
      ),
  });

  return (
    <StandardQueryHandlerContainer componentId={componentId} {...query} refetch={refresh}>
      {() =>
        workOrder && (
          <ProvideTimeCreation componentId={componentId} workOrderId={workOrderId} userId={user.id}>
            {(onCreate) => (
              <BannerContainer banner={banner}>
                <UserWorkOrderTimeList
                  user={user}
                  timeInfo={workOrder.timeInfo}
                  getOnPress={getOnPress}
                  onCreate={onCreate}
                  onFetchMore={onFetchMore}
                />
                {edited && (
                  <WorkOrderTimeSheetEditContainer
                    time={edited}
                    query={{ data, refetch: query.refetch }}
                    onEdited={refresh}
                    onClose={() => setEdited(undefined)}
                  />
                )}
              </BannerContainer>
            )}
          </ProvideTimeCreation>
        )
      }
    </StandardQueryHandlerContainer>
  );
}
