import { useTranslation } from "#/i18n/i18n";
import { getFullName } from "#/i18n/names";
import type { Translate } from "#/i18n/Translate";
import type { OnboardingWorkOrder } from "#/onboarding/flow/useOnboardingWorkOrderQuery";
import { WorkOrderSnapshotCard } from "#/onboarding/shared/WorkOrderSnapshotCard";

export const getCreatorName = (t: Translate, { creator }: OnboardingWorkOrder): string =>
  creator ? getFullName(creator) : t("onboarding::onboardingWorkOrder.unknown");

/** A work order shared by a link, as both its sender and its recipient see it. */
export function SharedWorkOrderCard({ workOrder }: { workOrder: OnboardingWorkOrder }) {
  const { t } = useTranslation();
  const { title, seqId, status, thumbnail } = workOrder;

  return (
    <WorkOrderSnapshotCard
      title={title}
      seqId={seqId ?? 0}
      status={status}
      thumbnail={thumbnail}
      creatorName={getCreatorName(t, workOrder)}
    />
  );
}
