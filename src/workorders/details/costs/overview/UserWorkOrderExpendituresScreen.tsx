import { useState } from "react";
import { ZL_PAGINATION_LIMIT } from "#/data/graphql/pagination";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { IPaginationCursorType, IWorkOrderStatus } from "#/data/schema.generated";
import { forgetCorrection } from "#/data/store/corrections";
import { workOrderExpenditureForm } from "#/data/store/workOrderExpenditureForm";
import { useTranslation } from "#/i18n/i18n";
import { formatCentsCurrency } from "#/i18n/money";
import { useLocalizationInformation } from "#/i18n/useLocalizationInformation";
import type { PropsOf } from "#/layouts/screens";
import { BannerContainer } from "#/ui/feedback/BannerContainer";
import { AsyncRefreshControl } from "#/ui/lists/AsyncRefreshControl";
import { FlatList } from "#/ui/lists/FlatList";
import { FloatingCreateButton } from "#/ui/lists/FloatingCreateButton";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";
import { SectionRow } from "#/ui/rows/SectionRow";
import { getExpenditureTypeLabel2 } from "#/workorders/details/costs/expenditureTypes";
import { ArchiveWorkOrderExpenditureDocument } from "#/workorders/details/costs/overview/ArchiveWorkOrderExpenditure.generated";
import { ProvideCostCreation } from "#/workorders/details/costs/overview/ProvideCostCreation";
import { UserWorkOrderExpenditureItem } from "#/workorders/details/costs/overview/UserWorkOrderExpenditureItem";
import { WorkOrderExpenditureOverviewQueryDocument } from "#/workorders/details/costs/overview/WorkOrderExpenditureOverviewQuery.generated";
import { WorkOrderExpenditureSheetEditContainer } from "#/workorders/details/costs/overview/WorkOrderExpenditureSheetEditContainer";
import { WorkOrderExpenditureTypeSummaryQueryDocument } from "#/workorders/details/costs/overview/WorkOrderExpenditureTypeSummaryQuery.generated";
import { WorkOrderExpenditureUserDetailsQueryDocument } from "#/workorders/details/costs/overview/WorkOrderExpenditureUserDetailsQuery.generated";
import type { IWorkOrderExpenditureFragment } from "#/workorders/details/costs/WorkOrderExpenditure.generated";
import { useEntryOptions } from "#/workorders/details/entries/useEntryOptions";
import { useRefreshQueries } from "#/workorders/details/entries/useRefreshQueries";
import { UserEntriesHeader } from "#/workorders/details/entries/UserEntriesHeader";

type Props = PropsOf<"screens.workorder.user.expenditures">;

const FIRST_PAGE = { cursor: "", cursorType: IPaginationCursorType.Date, limit: ZL_PAGINATION_LIMIT.BIG };

/** The other costs that are booked for one person on a work order. */
export function UserWorkOrderExpendituresScreen({ componentId, workOrderId, user }: Props) {
  const { t, i18n } = useTranslation();
  const localization = useLocalizationInformation();
  const filters = { userId: user.id };
  const { data, ...query } = useZLQuery(WorkOrderExpenditureUserDetailsQueryDocument, {
    variables: { id: workOrderId, filters },
  });
  const workOrder = data?.workOrder;
  const { userTotalCost, expenditures } = workOrder?.currentUserExpenditureInfo ?? {};
  const entries = expenditures?.data ?? [];
  const [archiveCost] = useZLMutation(ArchiveWorkOrderExpenditureDocument);
  const [edited, setEdited] = useState<IWorkOrderExpenditureFragment>();
  const refresh = useRefreshQueries(workOrderId, componentId, [
    WorkOrderExpenditureUserDetailsQueryDocument,
    WorkOrderExpenditureOverviewQueryDocument,
    WorkOrderExpenditureTypeSummaryQueryDocument,
  ]);

  const { banner, getOnPress } = useEntryOptions<IWorkOrderExpenditureFragment>({
    status: workOrder?.status ?? IWorkOrderStatus.Done,
    getName({ type, cost }) {
      const expenditureType = getExpenditureTypeLabel2(i18n, type);
      return cost
        ? t("work-orders-expenditures::typeAdditionalCostOfAmount", {
            expenditureType,
            amount: formatCentsCurrency(cost, localization),
          })
        : t("work-orders-expenditures::typeAdditionalCost", { expenditureType });
    },
    getAnswers: () => [t("actions.no"), t("actions.yes")],
    onEdit: setEdited,
    archive: ({ id: workOrderExpenditureId }, archive, onError) =>
      runSingleMutation(
        archiveCost({
          variables: { workOrderExpenditureId, archive, filters, currentUserPagination: FIRST_PAGE },
        }),
        {
          addsTo: workOrderId,
          onSuccess() {
            forgetCorrection(workOrderExpenditureForm, workOrderId, workOrderExpenditureId);
            void refresh();
          },
          onError,
        },
      ),
  });

  return (
    <StandardQueryHandlerContainer componentId={componentId} {...query}>
      {() =>
        workOrder && (
          <ProvideCostCreation componentId={componentId} workOrder={workOrder} userId={user.id}>
            <BannerContainer banner={banner}>
              <UserEntriesHeader
                user={user}
                avatarSize={60}
                figure={userTotalCost ? formatCentsCurrency(userTotalCost, localization) : undefined}
              />
              <FlatList
                data={entries}
                keyExtractor={({ id }) => String(id)}
                refreshControl={<AsyncRefreshControl />}
                ListHeaderComponent={<SectionRow label={t("titles.otherCosts")} labelFullWidth />}
                ListFooterComponent={<FloatingCreateButton.BottomSpacer />}
                renderItem={({ item }) => (
                  <UserWorkOrderExpenditureItem expenditure={item} onPress={getOnPress(item)} />
                )}
              />
            </BannerContainer>
            {edited && (
              <WorkOrderExpenditureSheetEditContainer
                expenditure={edited}
                query={{ data, refetch: query.refetch }}
                onEdited={refresh}
                onClose={() => setEdited(undefined)}
              />
            )}
          </ProvideCostCreation>
        )
      }
    </StandardQueryHandlerContainer>
  );
}
