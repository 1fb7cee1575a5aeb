import { use, useEffect, useEffectEvent, useRef } from "react";
import { useOnboardingState } from "#/data/store/onboarding";
import { getOnboardingInviteMembers } from "#/layouts/onboarding";
import { openTabs } from "#/onboarding/flow/openNextRoot";
import { useFinishOnboarding } from "#/onboarding/flow/useFinishOnboarding";
import { useSetupAnimation } from "#/onboarding/flow/useSetupAnimation";
import { navigation } from "#/platform/navigation/navigation";
import { AuthUserContext } from "#/session/AuthUserContext";
import { useOrganizationExperimentals } from "#/session/organizationExperimentals";
import { useSubmission } from "#/ui/hooks/useSubmission";
import type { IWorkOrderListWorkOrderBaseFragment } from "#/workorders/shared/data/list/WorkOrderListWorkOrderBase.generated";

/** In milliseconds. */
const TRIAL_SETUP_DURATION = 10_000;

/** Returns the function for "Done" and "Skip". If no work order is assigned, it first offers once to invite people. */
export function useCompletion(
  componentId: string,
  tag: string,
  workOrders: readonly IWorkOrderListWorkOrderBaseFragment[],
): () => void {
  const authUser = use(AuthUserContext);
  const { onboardingFlows } = useOrganizationExperimentals();
  const { updateOnboardingState } = useOnboardingState();
  const { markCompleted } = useFinishOnboarding(tag);
  const playSetup = useSetupAnimation(tag);
  const { submit } = useSubmission();
  const hasOfferedInvite = useRef(false);

  // Developers can open this flow from the More tab, and should then see everything that follows it.
  const prepareTrial = useEffectEvent(() =>
    updateOnboardingState({
      shouldShowFeaturesSheet: true,
      showSetupAnimation: { duration: TRIAL_SETUP_DURATION },
    }),
  );
  useEffect(() => {
    if (onboardingFlows) prepareTrial();
  }, [onboardingFlows]);

  async function complete() {
    // Goes on after a failure too: the person has been told, and is done here.
    await markCompleted();
    const isAnybodyAssigned = workOrders.some(({ assignees, teams }) => assignees.length + teams.length > 0);
    if (!isAnybodyAssigned && !hasOfferedInvite.current) {
      hasOfferedInvite.current = true;
      return navigation.push(componentId, getOnboardingInviteMembers());
    }
    await playSetup();
    return openTabs(authUser);
  }

  return () => void submit(complete);
}
