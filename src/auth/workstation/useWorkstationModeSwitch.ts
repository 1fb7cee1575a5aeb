import { useRef } from "react";
import {
  startWorkstationModeHelper,
  stopWorkstationModeHelper,
} from "#/auth/workstation/workstationModeHelpers";
import {
  useStartWorkstationModeMutation,
  useStopWorkstationModeMutation,
} from "#/auth/workstation/workstationOperations";
import { APP_NAME } from "#/config/constants";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { showErrorAlert } from "#/data/errors/showErrorAlert";
import { localUniqueIdPromise } from "#/data/rest/localUniqueId";
import { getAuthTokenOrganization } from "#/data/storage/sessionValues";
import { i18n } from "#/i18n/i18n";
import { Analytics } from "#/outside/Analytics";
import { device } from "#/platform/device/device";
import { showAlert } from "#/platform/controls/showAlert";

/** Makes this device a workstation, and a personal one again. */
export function useWorkstationModeSwitch() {
  const startMode = useStartWorkstationModeMutation();
  const stopMode = useStopWorkstationModeMutation();
  const isStarting = useRef(false);

  async function start(): Promise<void> {
    if (isStarting.current) return;
    isStarting.current = true;
    Analytics.trackEvent("workstation.start");
    try {
      const input = { deviceId: await localUniqueIdPromise, deviceName: device.name };
      const { data } = await startMode({ variables: { input } });
      const { success, orgToken, errors } = data?.startWorkstationMode ?? {};
      if (success && orgToken) void startWorkstationModeHelper(orgToken);
      else showErrorAlert(errors?.flatMap(({ error }) => error ?? []));
    } catch (error) {
      logErrorAndGetMessage(error, "startWorkstationMode");
      showAlert("Error", i18n.t("workstationMode::errors.start", { appName: APP_NAME }));
    }
    isStarting.current = false;
  }

  /** Works also where the service can't be reached: the device itself decides. */
  async function stop(): Promise<void> {
    Analytics.trackEvent("workstation.stop");
    const orgToken = await getAuthTokenOrganization();
    if (orgToken) await stopMode({ variables: { input: { orgToken } } }).catch(() => {});
    await stopWorkstationModeHelper();
  }

  return { start, stop };
}
