import { use, useEffect, useEffectEvent } from "react";
import { BottomActionBar } from "#/auth/shared/BottomActionBar";
import { IOnboardingStep } from "#/data/schema.generated";
import { removeInviteLinkData } from "#/data/storage/appValues";
import { useTexts } from "#/i18n/entityLabels";
import { Trans } from "#/i18n/Trans";
import { routeInApp } from "#/layouts/routing/routeInApp";
import type { PropsOf } from "#/layouts/screens";
import { OnboardingPage } from "#/onboarding/flow/OnboardingPage";
import { openTabs } from "#/onboarding/flow/openNextRoot";
import { PageNote } from "#/onboarding/flow/PageNote";
import { getCreatorName, SharedWorkOrderCard } from "#/onboarding/flow/SharedWorkOrderCard";
import { useAddAssignees } from "#/onboarding/flow/useAssignWorkOrder";
import { useFinishOnboarding } from "#/onboarding/flow/useFinishOnboarding";
import { useSharedWorkOrder } from "#/onboarding/invited/useSharedWorkOrder";
import { WayToSharedWorkOrder } from "#/onboarding/invited/WayToSharedWorkOrder";
import { Analytics } from "#/outside/Analytics";
import { AuthUserContext, useAuthUserRole } from "#/session/AuthUserContext";
import { Loader } from "#/ui/feedback/Loader";
import { useHasLeft } from "#/ui/hooks/useHasLeft";
import { useSubmission } from "#/ui/hooks/useSubmission";
import { useNavigationButtonPress } from "#/ui/navigation/useNavigationButtonPress";
import { ThemedText } from "#/ui/text/ThemedText";

type Props = PropsOf<"screens.onboarding.assignworkorder">;

const TAG = "Onboarding::AssignWorkOrderContainer";
const TEXTS = "onboarding::onboardingWorkOrder";

/** Asks somebody who has come through the link to a work order whether they want to take it, in its organization. */
export function AssignWorkOrderContainer(props: Props) {
  const { organization } = useAuthUserRole();
  const { componentId, inviteLinkData: link } = props;
  const organizationId = link && "orgId" in link ? Number(link.orgId) : 0;
  return link && organizationId && organizationId !== organization?.id ? (
    <WayToSharedWorkOrder componentId={componentId} organizationId={organizationId} link={link} />
  ) : (
    <AssignWorkOrder {...props} />
  );
}

function AssignWorkOrder({ componentId, onboardingStep, inviteLinkData }: Props) {
  const { t, labels } = useTexts();
  const authUser = use(AuthUserContext);
  const { id, workOrder, loading, isOutOfReach, errorText, onRetry } = useSharedWorkOrder(
    TAG,
    inviteLinkData,
  );
  const addAssignees = useAddAssignees();
  const { markCompleted } = useFinishOnboarding(TAG);
  const { submitting, submit } = useSubmission();
  // Apart, so that a request that hangs keeps nobody here.
  const leaving = useSubmission();
  const hasLeft = useHasLeft();
  const { user, organization } = authUser;

  async function complete() {
    // Nobody waits for it: whoever followed the link amid their work, perhaps on a dead line, must get back.
    void markCompleted();
    await removeInviteLinkData();
    await openTabs(authUser);
  }

  /** The details say that it is done by now, or that the person may not see it. */
  async function showDetails() {
    await complete();
    routeInApp({ type: "WORK_ORDER", workOrderId: id });
  }

  const end = useEffectEvent(() => void leaving.submit(showDetails));
  useEffect(() => {
    if (isOutOfReach) end();
  }, [isOutOfReach]);

  function skip() {
    Analytics.trackEvent(`${TAG}::Skip`);
    return complete();
  }
  useNavigationButtonPress(() => void leaving.submit(skip), componentId, "Skip");

  async function take() {
    if (!workOrder || !user) return;
    Analytics.trackEvent(`${TAG}::Submit`);
    if ((await addAssignees(workOrder.id, [user])) && !hasLeft()) await complete();
  }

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
              organizationName: <ThemedText weight="SemiBold">{organization?.name ?? ""}</ThemedText>,
            }}
          />
        )
      }
      footer={
        <BottomActionBar
          text={t(`${TEXTS}.assignToMe`, labels)}
          percentageComplete={
            onboardingStep === IOnboardingStep.InvitedUserAssignWorkOrderFullFlow ? 90 : undefined
          }
          disabled={loading || !workOrder}
          loading={submitting}
          secondaryButtonText={t("actions.tryAgain")}
          onPress={() => void submit(take)}
          onSecondaryButtonPress={onRetry}
        />
      }
    >
      {workOrder ? <SharedWorkOrderCard workOrder={workOrder} /> : !onRetry && <Loader size="large" />}
      <PageNote isError>{errorText}</PageNote>
    </OnboardingPage>
  );
}
