import { useZLQuery } from "#/data/graphql/useZLQuery";
import type { IWorkOrderExpenditureType } from "#/data/schema.generated";
import { useTranslation } from "#/i18n/i18n";
import { formatCentsCurrency } from "#/i18n/money";
import { useLocalizationInformation } from "#/i18n/useLocalizationInformation";
import { getExpenditureTypeLabel2 } from "#/workorders/details/costs/expenditureTypes";
import { WorkOrderExpenditureTypeSummaryQueryDocument } from "#/workorders/details/costs/overview/WorkOrderExpenditureTypeSummaryQuery.generated";
import { SummarySection, type SummaryUser } from "#/workorders/details/entries/SummarySection";

interface Props {
  workOrderId: number;
  type: IWorkOrderExpenditureType;
  onPress: (user: SummaryUser) => void;
}

export function CostTypeSection({ workOrderId, type, onPress }: Props) {
  const { i18n } = useTranslation();
  const localization = useLocalizationInformation();
  const { data, error, refetch } = useZLQuery(WorkOrderExpenditureTypeSummaryQueryDocument, {
    variables: { id: workOrderId, type },
  });
  const { totalCost, expenditureSummaries } = data?.workOrder?.expenditureInfo ?? {};
  return (
    <SummarySection
      title={`${getExpenditureTypeLabel2(i18n, type)}${totalCost ? ` ${formatCentsCurrency(totalCost, localization)}` : ""}`}
      summaries={expenditureSummaries?.data.map(({ user, cost, lastCreatedAt }) => ({
        user,
        amount: typeof cost === "number" ? formatCentsCurrency(cost, localization) : "",
        isNegative: (cost ?? 0) < 0,
        lastCreatedAt,
      }))}
      onRetry={error && refetch}
      onPress={onPress}
    />
  );
}
