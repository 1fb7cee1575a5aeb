import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { type IOnboardingStep, IWorkOrderStatus } from "#/data/schema.generated";
import { Analytics } from "#/outside/Analytics";
import { triggerHaptic } from "#/platform/device/haptics";
import { useChangeWorkOrderStatusMutation } from "#/workorders/shared/status/useChangeWorkOrderStatusMutation";

type Change = Parameters<ReturnType<typeof useChangeWorkOrderStatusMutation>>[0];

/** Returns a function that changes a work order's status, and shows a failure. */
export function useSendStatus(analyticsProperties?: { fromOnboarding: IOnboardingStep }) {
  const changeWorkOrderStatus = useChangeWorkOrderStatusMutation();

  return async (change: Change, previousStatus: IWorkOrderStatus): Promise<void> => {
    const { status } = change.variables.input;
    triggerHaptic(status === IWorkOrderStatus.Done ? "notificationSuccess" : "impactMedium");
    const pending = changeWorkOrderStatus(change);
    const run = await runSingleMutation(pending);
    if (run.success)
      Analytics.trackMutation("workorder.updatestatus", {
        newStatus: status,
        previousStatus,
        ...analyticsProperties,
      });
  };
}
