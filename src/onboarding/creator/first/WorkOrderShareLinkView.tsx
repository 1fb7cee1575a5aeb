import { BottomActionBar } from "#/auth/shared/BottomActionBar";
import { useTexts } from "#/i18n/entityLabels";
import { Trans } from "#/i18n/Trans";
import { OnboardingPage } from "#/onboarding/flow/OnboardingPage";
import { SharedWorkOrderCard } from "#/onboarding/flow/SharedWorkOrderCard";
import type { OnboardingWorkOrder } from "#/onboarding/flow/useOnboardingWorkOrderQuery";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  workOrder: OnboardingWorkOrder;
  organizationName: string;
  isOnboarding: boolean;
  isSharing: boolean;
  onShare: () => void;
  /** Absent until there is a link. */
  onDone?: () => void;
}

export function WorkOrderShareLinkView({
  workOrder,
  organizationName,
  isOnboarding,
  isSharing,
  onShare,
  onDone,
}: Props) {
  const { t, labels } = useTexts();
  const values = { workOrder: labels.workOrder.toLocaleLowerCase() };

  return (
    <OnboardingPage
      title={t("onboarding::onboardingWorkOrder.sendWorkOrderAsLink", values)}
      subtitle={
        <Trans
          i18nKey="onboarding::onboardingWorkOrder.subtitleShareLink"
          values={values}
          components={{ orgName: <ThemedText weight="SemiBold">{organizationName}</ThemedText> }}
        />
      }
      footer={
        <BottomActionBar
          text={t("workOrders::actions.shareWorkOrderLink", labels)}
          loading={isSharing}
          percentageComplete={isOnboarding ? 90 : undefined}
          secondaryButtonText={t("onboarding::onboardingWorkOrder.doneSharing")}
          onPress={onShare}
          onSecondaryButtonPress={onDone}
        />
      }
    >
      <SharedWorkOrderCard workOrder={workOrder} />
    </OnboardingPage>
  );
}
