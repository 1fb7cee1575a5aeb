import { useZLQuery } from "#/data/graphql/useZLQuery";
import type { IWorkOrderTimeType } from "#/data/schema.generated";
import { formatDuration, formatDuration2 } from "#/i18n/durations";
import { useTranslation } from "#/i18n/i18n";
import { formatCentsCurrency } from "#/i18n/money";
import { useLocalizationInformation } from "#/i18n/useLocalizationInformation";
import { SummarySection, type SummaryUser } from "#/workorders/details/entries/SummarySection";
import { WorkOrderTimeTypeSummaryQueryDocument } from "#/workorders/shared/time/overview/WorkOrderTimeTypeSummaryQuery.generated";
import { getTimeTypeLabel2 } from "#/workorders/shared/time/timeTypes";

interface Props {
  workOrderId: number;
  type: IWorkOrderTimeType;
  onPress: (user: SummaryUser) => void;
}

export function TimeTypeSection({ workOrderId, type, onPress }: Props) {
  const { i18n } = useTranslation();
  const localization = useLocalizationInformation();
  const { data, error, refetch } = useZLQuery(WorkOrderTimeTypeSummaryQueryDocument, {
    variables: { id: workOrderId, type },
  });
  const { totalTime, totalCost, timeSummaries } = data?.workOrder?.timeInfo ?? {};
  if (totalTime === 0) return null;

  const showCost = (cents?: number | null) => (cents ? ` – ${formatCentsCurrency(cents, localization)}` : "");
  return (
    <SummarySection
      title={`${getTimeTypeLabel2(i18n, type)}${totalTime ? ` ${formatDuration2(i18n, totalTime)}` : ""}${showCost(totalCost)}`}
      summaries={timeSummaries?.data.map(({ user, duration, cost, lastCreatedAt }) => ({
        user,
        amount: formatDuration(duration),
        lastCreatedAt,
        detail: showCost(cost),
      }))}
      onRetry={error && refetch}
      onPress={onPress}
    />
  );
}
