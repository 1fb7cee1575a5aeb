import { StartWorkstationModeDocument } from "#/auth/workstation/StartWorkstationMode.generated";
import { StopWorkstationModeDocument } from "#/auth/workstation/StopWorkstationMode.generated";
import {
  startWorkstationModeHelper,
  stopWorkstationModeHelper,
} from "#/auth/workstation/workstationModeHelpers";
import { APP_NAME } from "#/config/constants";
import { showMutationFailure } from "#/data/errors/showMutationFailure";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { localUniqueIdPromise } from "#/data/rest/localUniqueId";
import { getAuthTokenOrganization } from "#/data/storage/sessionValues";
import { i18n } from "#/i18n/i18n";
import { Analytics } from "#/outside/Analytics";
import { showAlert } from "#/platform/controls/showAlert";
import { device } from "#/platform/device/device";
import { useSubmission } from "#/ui/hooks/useSubmission";

/** Turns this device into a workstation, and back into a personal device. */
export function useWorkstationModeSwitch() {
  const [startMode] = useZLMutation(StartWorkstationModeDocument);
  const [stopMode] = useZLMutation(StopWorkstationModeDocument);
  const { submit } = useSubmission();

  async function start(): Promise<void> {
    Analytics.trackEvent("workstation.start");
    const input = { deviceId: await localUniqueIdPromise, deviceName: device.name };
    const pending = startMode({ variables: { input } });
    const run = await runSingleMutation(pending, {
      requires: "orgToken",
      onError(failure) {
        if (failure.refusal) showMutationFailure(failure);
        else showAlert("Error", i18n.t("workstationMode::errors.start", { appName: APP_NAME }));
      },
    });
    if (run.success && run.data.orgToken) void startWorkstationModeHelper(run.data.orgToken);
  }

  /** Also stops the mode on this device if the service can't be reached. */
  async function stop(): Promise<void> {
    Analytics.trackEvent("workstation.stop");
    const orgToken = await getAuthTokenOrganization();
    if (orgToken) await stopMode({ variables: { input: { orgToken } } }).catch(() => {});
    await stopWorkstationModeHelper();
  }

  return { start: () => submit(start), stop };
}
