import { BottomActionBar } from "#/auth/shared/BottomActionBar";
import { useTexts } from "#/i18n/entityLabels";
import { Trans } from "#/i18n/Trans";
import { OnboardingPage } from "#/onboarding/flow/OnboardingPage";
import { PageNote } from "#/onboarding/flow/PageNote";
import { getCreatorName, SharedWorkOrderCard } from "#/onboarding/flow/SharedWorkOrderCard";
import type { OnboardingWorkOrder } from "#/onboarding/flow/useOnboardingWorkOrderQuery";
import { Loader } from "#/ui/feedback/Loader";
import { ThemedText } from "#/ui/text/ThemedText";

const TEXTS = "onboarding::onboardingWorkOrder";

interface Props {
  workOrder?: OnboardingWorkOrder;
  organizationName: string;
  percentageComplete?: number;
  loading: boolean;
  submitting: boolean;
  errorText?: string;
  /** Only given if the work order couldn't be loaded. */
  onRetry?: () => void;
  onSubmit: () => void;
}

export function AssignWorkOrderView({
  workOrder,
  organizationName,
  percentageComplete,
  loading,
  submitting,
  errorText,
  onRetry,
  onSubmit,
}: Props) {
  const { t, labels } = useTexts();

  return (
    <OnboardingPage
      title={t(`${TEXTS}.willYouTakeCareOfThisWorkOrder`, labels)}
      subtitle={
        workOrder && (
          <Trans
            i18nKey={`${TEXTS}.assignWorkOrderSubtitle`}
            values={labels}
            components={{
              userName: <ThemedText weight="SemiBold">{getCreatorName(t, workOrder)}</ThemedText>,
              organizationName: <ThemedText weight="SemiBold">{organizationName}</ThemedText>,
            }}
          />
        )
      }
      footer={
        <BottomActionBar
          text={t(`${TEXTS}.assignToMe`, labels)}
          percentageComplete={percentageComplete}
          disabled={loading || !workOrder}
          loading={submitting}
          secondaryButtonText={t("actions.tryAgain")}
          onPress={onSubmit}
          onSecondaryButtonPress={onRetry}
        />
      }
    >
      {workOrder ? <SharedWorkOrderCard workOrder={workOrder} /> : !onRetry && <Loader size="large" />}
      <PageNote isError>{errorText}</PageNote>
    </OnboardingPage>
  );
}
