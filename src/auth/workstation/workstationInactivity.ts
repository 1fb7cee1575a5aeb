import { appActions } from "#/data/appActions";
import { store } from "#/data/store/store";
import { i18n } from "#/i18n/i18n";
import { Analytics } from "#/outside/Analytics";
import { addAppStateListener } from "#/platform/device/appState";
import { onNavigationEvent } from "#/platform/navigation/events";
import { showAlert } from "#/platform/controls/showAlert";
import { getWorkstationActivity, updateWorkstationActivity } from "#/session/workstationActivity";
import { isWorkstationModeActive } from "#/session/workstationMode";

const CHECK_INTERVAL = 30_000;
/** Seconds, where the service names no other time. */
const DEFAULT_TIMEOUT = 600;

/** Milliseconds; 0 for none. */
let timeout = 1000 * DEFAULT_TIMEOUT;
let timer: ReturnType<typeof setInterval> | undefined;
let lastCheck = 0;
let stopListening: (() => void) | undefined;

/** Begins to watch over the person who has just signed in on a shared device. `timeoutTime`: in seconds, 0 for none. */
export function startWorkstationInactivityTimer(timeoutTime: number | null | undefined): void {
  timeout = 1000 * (timeoutTime ?? DEFAULT_TIMEOUT);
  clearInterval(timer);
  if (timeout === 0) return;

  updateWorkstationActivity();
  lastCheck = Date.now();
  if (stopListening) {
    Analytics.trackEvent("workstationMode.resetWorkstationInactivityTimer");
  } else {
    Analytics.trackEvent("workstationMode.startWorkstationInactivityTimer");
    const removers = [
      onNavigationEvent("command", updateWorkstationActivity),
      // The tab bar lies outside the screens, which report their own touches.
      onNavigationEvent("bottomTabSelected", updateWorkstationActivity),
      addAppStateListener(() => void checkIfLogout(), updateWorkstationActivity),
    ];
    stopListening = () => {
      for (const remove of removers) remove();
    };
  }
  timer = setInterval(() => void checkIfLogout(), CHECK_INTERVAL);
}

export function stopWorkstationInactivityTimer(): void {
  clearInterval(timer);
  if (!stopListening) return;
  Analytics.trackEvent("workstationMode.stopWorkstationInactivityTimer");
  stopListening();
  stopListening = undefined;
}

function checkIfTimedOut(): boolean {
  const now = Date.now();
  const { lastActivity = now } = getWorkstationActivity();
  // A computer that was asleep made no checks, and whoever wakes it touches it before the next one.
  const hasSlept = now - lastCheck >= timeout + 2 * CHECK_INTERVAL;
  return timeout > 0 && (hasSlept || now - lastActivity >= timeout);
}

/** Signs out whoever has left the device without doing so. */
async function checkIfLogout(): Promise<void> {
  const isTimedOut = checkIfTimedOut();
  lastCheck = Date.now();
  // Whoever measures their time is at work, away from the device.
  if (Object.keys(store.getState().stopwatch).length > 0) {
    updateWorkstationActivity();
    return;
  }
  if (!isWorkstationModeActive() || !isTimedOut) return;
  Analytics.trackEvent("workstationMode.forceLogout");
  stopWorkstationInactivityTimer();
  await appActions.logout("sessionTimeOut", { isAutomatic: true });
  // Not before: the sign-out dismisses all alerts.
  showAlert(i18n.t("sessionTimeout"), i18n.t("sessionTimeoutInactivity"));
}
