import { use, useEffect, useEffectEvent } from "react";
import { IOnboardingStep } from "#/data/schema.generated";
import { removeInviteLinkData } from "#/data/storage/appValues";
import type { PropsOf } from "#/layouts/screens";
import { openTabs } from "#/onboarding/flow/openNextRoot";
import { toAssignment, useAssignWorkOrder } from "#/onboarding/flow/useAssignWorkOrder";
import { useFinishOnboarding } from "#/onboarding/flow/useFinishOnboarding";
import { AssignWorkOrderView } from "#/onboarding/invited/AssignWorkOrderView";
import { useSharedWorkOrder } from "#/onboarding/invited/useSharedWorkOrder";
import { WayToSharedWorkOrder } from "#/onboarding/invited/WayToSharedWorkOrder";
import { Analytics } from "#/outside/Analytics";
import { AuthUserContext, useAuthUserRole } from "#/session/AuthUserContext";
import { useSubmission } from "#/ui/hooks/useSubmission";
import { useNavigationButtonPress } from "#/ui/navigation/useNavigationButtonPress";

type Props = PropsOf<"screens.onboarding.assignworkorder">;

const TAG = "Onboarding::AssignWorkOrderContainer";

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
  const authUser = use(AuthUserContext);
  const { isOutOfReach, ...shared } = useSharedWorkOrder(TAG, inviteLinkData);
  const assignWorkOrder = useAssignWorkOrder();
  const { markCompleted } = useFinishOnboarding(TAG);
  const { submitting, submit } = useSubmission();
  const { workOrder } = shared;
  const { user, organization } = authUser;

  async function complete() {
    if (!(await markCompleted())) return;
    await removeInviteLinkData();
    await openTabs(authUser);
  }

  const end = useEffectEvent(() => void submit(complete));
  useEffect(() => {
    if (isOutOfReach) end();
  }, [isOutOfReach]);

  function skip() {
    Analytics.trackEvent(`${TAG}::Skip`);
    return complete();
  }
  useNavigationButtonPress(() => void submit(skip), componentId, "Skip");

  async function take() {
    if (!workOrder || !user) return;
    Analytics.trackEvent(`${TAG}::Submit`);
    const others = workOrder.assignees.filter(({ id }) => id !== user.id);
    if (await assignWorkOrder(workOrder.id, toAssignment([...others, user]))) await complete();
  }

  return (
    <AssignWorkOrderView
      {...shared}
      organizationName={organization?.name ?? ""}
      percentageComplete={
        onboardingStep === IOnboardingStep.InvitedUserAssignWorkOrderFullFlow ? 90 : undefined
      }
      submitting={submitting}
      onSubmit={() => void submit(take)}
    />
  );
}
