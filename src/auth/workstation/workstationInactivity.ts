import { appActions } from "#/data/appActions";
import { store } from "#/data/store/store";
import { i18n } from "#/i18n/i18n";
import { Analytics } from "#/outside/Analytics";
import { showAlert } from "#/platform/controls/showAlert";
import { addAppStateListener } from "#/platform/device/appState";
import { onNavigationEvent } from "#/platform/navigation/events";
import { finishForsakenTyping } from "#/procedures/shared/typing";
import { getWorkstationActivity, updateWorkstationActivity } from "#/session/workstationActivity";
import { isWorkstationModeActive } from "#/session/workstationMode";

const CHECK_INTERVAL = 30_000;
/** In seconds, if the service names no other time. */
const DEFAULT_TIMEOUT = 600;

/** Milliseconds; 0 for none. */
let timeout = 1000 * DEFAULT_TIMEOUT;
let timer: ReturnType<typeof setInterval> | undefined;
let lastCheck = 0;
let stopListening: (() => void) | undefined;

/** Starts the time-out of a person who has signed in on a shared device; `timeoutTime` in seconds, 0 for none. */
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
      // Screens report touches themselves, but the tab bar lies outside them.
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
  // Others need what somebody has left in a field when they were called away.
  if (now - lastActivity >= CHECK_INTERVAL) finishForsakenTyping();
  // A sleeping computer makes no checks, and the touch that wakes it would count as activity of the last person.
  const hasSlept = now - lastCheck >= timeout + 2 * CHECK_INTERVAL;
  return timeout > 0 && (hasSlept || now - lastActivity >= timeout);
}

/** Signs out a person who has left the device without signing out. */
async function checkIfLogout(): Promise<void> {
  // The clock was set back: the time-out would take as much longer.
  if (Date.now() < lastCheck) updateWorkstationActivity();
  const isTimedOut = checkIfTimedOut();
  lastCheck = Date.now();
  // Whoever has a stopwatch is at work, away from the device.
  if (Object.keys(store.getState().stopwatch).length > 0) {
    updateWorkstationActivity();
    return;
  }
  if (!isWorkstationModeActive() || !isTimedOut) return;
  Analytics.trackEvent("workstationMode.forceLogout");
  stopWorkstationInactivityTimer();
  await appActions.logout("sessionTimeOut", { isAutomatic: true });
  // Only after the sign-out, which dismisses all alerts.
  showAlert(i18n.t("sessionTimeout"), i18n.t("sessionTimeoutInactivity"));
}
