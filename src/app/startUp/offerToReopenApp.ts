import { getGraphQLClient } from "#/data/graphql/client";
import { makeSafePromise } from "#/data/errors/makeSafe";
import { IOrganizationRole, ITutorialPlatform } from "#/data/schema.generated";
import { store } from "#/data/store/store";
import { isFillingForm } from "#/layouts/forms";
import { getOnboardingReopenAppModal } from "#/layouts/onboarding";
import { getCurrentRootRole } from "#/layouts/roots";
import { onReturn } from "#/platform/device/pickerVisits";
import { getTree, navigation } from "#/platform/navigation/navigation";
import { UserTutorialsQueryDocument } from "#/onboarding/shared/UserTutorialsQuery.generated";

let removeListener: (() => void) | undefined;

/** Welcomes an administrator back who hasn't finished the first steps, each time they come back to the app. */
export function offerToReopenApp(): void {
  // The first root may be chosen again (after maintenance): one listener is enough.
  removeListener?.();
  removeListener = onReturn(() => void offer());
}

/** Somebody else may have signed in since, and a gate may stand where the tabs were. */
const isAtWork = () => getCurrentRootRole() === IOrganizationRole.Admin;

const offer = makeSafePromise("offerToReopenApp", async () => {
  if (!isAtWork()) return;
  const client = await getGraphQLClient();
  const { data } = await client.query({
    query: UserTutorialsQueryDocument,
    variables: { input: { platform: ITutorialPlatform.Native, supportedSteps: [] } },
    fetchPolicy: "network-only",
  });
  const modal = getOnboardingReopenAppModal();
  // It may lie beneath what was opened from it.
  const isShown = getTree().modals.some(({ screens }) => screens[0]?.name === "modals.onboardingreopenapp");
  const isBusy = isShown || isFillingForm();
  const hasStepsLeft = !!data?.me?.tutorials?.reopenAppModal?.remainingSteps.length;
  if (hasStepsLeft && !isBusy && isAtWork() && !store.getState().offlineSettings.isOffline)
    await navigation.showModal(modal);
});
