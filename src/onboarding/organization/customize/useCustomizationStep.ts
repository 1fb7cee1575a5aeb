import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import type { IEditOrganizationInput } from "#/data/schema.generated";
import { Analytics } from "#/outside/Analytics";
import { isScreenOpen } from "#/platform/navigation/navigation";
import { useEditOrganizationMutation } from "#/settings/shared/useEditOrganizationMutation";
import { useOrganizationFormQuery } from "#/settings/shared/useOrganizationFormQuery";
import { useSubmission } from "#/ui/hooks/useSubmission";
import { useNavigationButtonPress } from "#/ui/navigation/useNavigationButtonPress";

interface Options {
  componentId: string;
  tag: string;
  /** Opens the next step, both after saving and after skipping. */
  onNext: (nextOnboardingStep: string | null | undefined) => Promise<unknown>;
}

/** Shared by the steps that customize a new organization: loads it, saves changes to it and handles "Skip". */
export function useCustomizationStep({ componentId, tag, onNext }: Options) {
  const { data, previousData, loading, error, refetch } = useOrganizationFormQuery();
  const editOrganization = useEditOrganizationMutation();
  const { submitting, submit } = useSubmission();
  // `previousData`, since the cache is emptied when the new organization becomes the current one.
  const me = (data ?? previousData)?.me;
  const organization = me?.organization;

  function skip() {
    Analytics.trackEvent(`${tag}::Skip`);
    return onNext(me?.nextOnboardingStep);
  }
  useNavigationButtonPress(() => void submit(skip), componentId, "Skip");

  async function save(changes: IEditOrganizationInput["organization"]) {
    if (!organization) return;
    Analytics.trackEvent(`${tag}::Submit`);
    const input = { organization: changes, organizationId: organization.id };
    const run = await runSingleMutation(editOrganization({ variables: { input } }));
    // A person who has gone back meanwhile wants to change something there.
    if (run.success && isScreenOpen(componentId)) await onNext(me.nextOnboardingStep);
  }

  return {
    organization,
    query: { componentId, loading, error, refetch },
    submitting,
    /** Skips the step if there are no changes. */
    onSubmit: (changes: IEditOrganizationInput["organization"] | null) =>
      void submit(() => (changes ? save(changes) : skip())),
  };
}
