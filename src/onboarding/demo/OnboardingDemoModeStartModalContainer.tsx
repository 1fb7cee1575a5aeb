import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useOnboardingState } from "#/data/store/onboarding";
import { OnboardingDemoModeStartModal } from "#/onboarding/demo/OnboardingDemoModeStartModal";
import { useStartDemoModeMutation } from "#/onboarding/demo/useStartDemoModeMutation";
import { IndustryType } from "#/onboarding/organization/industries";
import { Analytics } from "#/outside/Analytics";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentProps } from "#/platform/navigation/types";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { useOrganizationFormQuery } from "#/settings/shared/useOrganizationFormQuery";
import { useDidMount } from "#/ui/hooks/useDidMount";
import { useSubmission } from "#/ui/hooks/useSubmission";

/** Offers to fill a new organization with sample content, once. */
export function OnboardingDemoModeStartModalContainer({ componentId }: ComponentProps) {
  const organizationId = useAuthUserRole().organization?.id ?? 0;
  const industryTypeId = useOrganizationFormQuery().data?.me?.organization?.industry?.id ?? IndustryType.NONE;
  const { updateOnboardingState } = useOnboardingState();
  const startDemoMode = useStartDemoModeMutation();
  const { submitting, submit } = useSubmission();

  useDidMount(() => updateOnboardingState({ shouldShowDemoModeStartModal: false }));

  const dismiss = () => navigation.dismissModal(componentId);
  async function start() {
    Analytics.trackMutation("startDemoMode", { industryTypeId });
    const run = await runSingleMutation(
      startDemoMode({ variables: { organizationId, shouldFetchChildrenCount: true } }),
    );
    if (run.success) await dismiss();
  }

  return (
    <OnboardingDemoModeStartModal
      isSubmitting={submitting}
      onDismiss={dismiss}
      onSubmit={() => submit(start)}
    />
  );
}
