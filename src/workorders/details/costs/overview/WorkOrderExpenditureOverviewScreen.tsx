import { useZLQuery } from "#/data/graphql/useZLQuery";
import { IWorkOrderExpenditureType } from "#/data/schema.generated";
import { useTranslation } from "#/i18n/i18n";
import { formatCentsCurrency } from "#/i18n/money";
import { useLocalizationInformation } from "#/i18n/useLocalizationInformation";
import type { PropsOf } from "#/layouts/screens";
import { getUserWorkOrderExpenditureList } from "#/layouts/workOrders";
import { navigation } from "#/platform/navigation/navigation";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { isPermissionAllowed, useOrganizationPermissions } from "#/session/organizationPermissions";
import { FormScrollView } from "#/ui/containers/FormScrollView";
import { AsyncRefreshControl } from "#/ui/lists/AsyncRefreshControl";
import { FloatingCreateButton } from "#/ui/lists/FloatingCreateButton";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";
import { CostTypeSection } from "#/workorders/details/costs/overview/CostTypeSection";
import { ProvideCostCreation } from "#/workorders/details/costs/overview/ProvideCostCreation";
import { WorkOrderExpenditureOverviewQueryDocument } from "#/workorders/details/costs/overview/WorkOrderExpenditureOverviewQuery.generated";
import { WorkOrderExpenditureTypeSummaryQueryDocument } from "#/workorders/details/costs/overview/WorkOrderExpenditureTypeSummaryQuery.generated";
import { EntryTotal } from "#/workorders/details/entries/EntryTotal";
import type { SummaryUser } from "#/workorders/details/entries/SummarySection";
import { useRefreshQueries } from "#/workorders/details/entries/useRefreshQueries";

type Props = PropsOf<"screens.workorder.details.expenditureoverview">;

export function WorkOrderExpenditureOverviewScreen({ componentId, workOrderId }: Props) {
  const { t } = useTranslation();
  const localization = useLocalizationInformation();
  const { user: me } = useAuthUserRole();
  const viewCost = useOrganizationPermissions().workOrderExpenditures?.viewCost;
  const { data, ...query } = useZLQuery(WorkOrderExpenditureOverviewQueryDocument, {
    variables: { id: workOrderId },
  });
  const refresh = useRefreshQueries(workOrderId, "WorkOrderExpenditureSummaries::handleRefresh", [
    WorkOrderExpenditureOverviewQueryDocument,
    WorkOrderExpenditureTypeSummaryQueryDocument,
  ]);

  const workOrder = data?.workOrder;
  const { workOrderMyTotalCost, workOrderTotalCost } = workOrder?.expenditureInfo ?? {};
  const openUser = (user: SummaryUser) =>
    void navigation.push(componentId, getUserWorkOrderExpenditureList({ workOrderId, user }));

  return (
    <StandardQueryHandlerContainer componentId={componentId} {...query} refetch={refresh}>
      {() =>
        workOrder &&
        me && (
          <ProvideCostCreation componentId={componentId} workOrder={workOrder}>
            <FormScrollView backgroundColor="backgroundDefault" refreshControl={<AsyncRefreshControl />}>
              {isPermissionAllowed(viewCost, { me: true }) && (
                <EntryTotal
                  figure={formatCentsCurrency(workOrderMyTotalCost ?? 0, localization)}
                  label={t("work-orders-expenditures::myOtherCosts")}
                  onPress={() => openUser(me)}
                />
              )}
              {isPermissionAllowed(viewCost) && (
                <EntryTotal
                  figure={formatCentsCurrency(workOrderTotalCost ?? 0, localization)}
                  label={t("work-orders-expenditures::otherCostsTotal")}
                />
              )}
              {Object.values(IWorkOrderExpenditureType).map((type) => (
                <CostTypeSection key={type} workOrderId={workOrderId} type={type} onPress={openUser} />
              ))}
              <FloatingCreateButton.BottomSpacer />
            </FormScrollView>
          </ProvideCostCreation>
        )
      }
    </StandardQueryHandlerContainer>
  );
}
