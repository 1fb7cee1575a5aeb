import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import type { PropsOf } from "#/layouts/screens";
import { OnboardingDemoModeStopModal } from "#/onboarding/demo/OnboardingDemoModeStopModal";
import { useStopDemoModeMutation } from "#/onboarding/demo/useStopDemoModeMutation";
import { Analytics } from "#/outside/Analytics";
import { navigation } from "#/platform/navigation/navigation";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { useSubmission } from "#/ui/hooks/useSubmission";

/** Ends the demo mode, and asks whether to keep its sample content. */
export function OnboardingDemoModeStopModalContainer({
  componentId,
  variant = "endDemo",
  prevComponentId,
}: PropsOf<"modals.onboardingdemomodestop">) {
  const organizationId = useAuthUserRole().organization?.id ?? 0;
  const stopDemoMode = useStopDemoModeMutation();
  const { submitting, submit } = useSubmission();

  const dismiss = () => navigation.dismissModal(componentId);
  async function stop(archive: boolean) {
    Analytics.trackMutation("stopDemoMode", { archiveContent: archive });
    const run = await runSingleMutation(
      stopDemoMode({ variables: { organizationId, archive, shouldFetchChildrenCount: true } }),
    );
    if (!run.success) return;
    await dismiss();
    if (variant === "endDemo" && prevComponentId) await navigation.pop(prevComponentId);
  }

  return (
    <OnboardingDemoModeStopModal
      variant={variant}
      isSubmitting={submitting}
      onDismiss={dismiss}
      onSubmit={(archive) => submit(() => stop(archive))}
    />
  );
}
