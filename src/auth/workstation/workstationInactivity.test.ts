import { afterEach, beforeEach, expect, test, vi } from "vitest";
import {
  startWorkstationInactivityTimer,
  stopWorkstationInactivityTimer,
} from "#/auth/workstation/workstationInactivity";
import { setAppActions } from "#/data/appActions";
import { IWorkOrderTimeType } from "#/data/schema.generated";
import { resetStopwatch, setInitialStopwatchState } from "#/data/store/stopwatch";
import { store } from "#/data/store/store";
import { emitNavigationEvent } from "#/platform/navigation/events";
import { updateWorkstationActivity } from "#/session/workstationActivity";
import { setWorkstationModeIsActive } from "#/session/workstationMode";

vi.mock("#/platform/controls/showAlert", () => ({ showAlert: () => {} }));

const logout = vi.fn<() => Promise<void>>(async () => {});
const minutes = (count: number) => vi.advanceTimersByTime(count * 60_000);

beforeEach(() => {
  vi.useFakeTimers();
  logout.mockClear();
  setAppActions({ logout });
  setWorkstationModeIsActive(true);
});
afterEach(() => {
  stopWorkstationInactivityTimer();
  vi.useRealTimers();
});

test.each([
  ["600 s", 600, 10],
  ["60 s", 60, 1],
  ["the default time", undefined, 10],
])("an idle person is signed out once after %s", (_name, timeoutTime, expected) => {
  startWorkstationInactivityTimer(timeoutTime);
  minutes(expected - 0.5);
  expect(logout).not.toHaveBeenCalled();
  minutes(0.5);
  expect(logout).toHaveBeenCalledExactlyOnceWith("sessionTimeOut", { isAutomatic: true });
  minutes(60);
  expect(logout).toHaveBeenCalledTimes(1);
});

test.each<[string, () => void]>([
  ["a touch", updateWorkstationActivity],
  ["a screen that opens", () => emitNavigationEvent("command", { name: "push" })],
  ["the next person", () => startWorkstationInactivityTimer(600)],
])("%s restarts the time-out", (_name, act) => {
  startWorkstationInactivityTimer(600);
  minutes(9);
  act();
  minutes(9);
  expect(logout).not.toHaveBeenCalled();
  minutes(1);
  expect(logout).toHaveBeenCalledTimes(1);
});

test("waking a computer after the time-out doesn't keep the last person signed in", () => {
  startWorkstationInactivityTimer(600);
  vi.setSystemTime(Date.now() + 3_600_000);
  updateWorkstationActivity();
  minutes(0.5);
  expect(logout).toHaveBeenCalledTimes(1);
});

test("a clock that is set back doesn't keep the last person signed in", () => {
  startWorkstationInactivityTimer(600);
  vi.setSystemTime(Date.now() - 3_600_000);
  minutes(11);
  expect(logout).toHaveBeenCalledTimes(1);
});

test("a person stays signed in until their last stopwatch is logged", () => {
  for (const workOrderId of [1, 2]) {
    const workOrderTimeForm = { workOrderId, type: IWorkOrderTimeType.Work };
    store.dispatch(setInitialStopwatchState({ workOrderTimeForm, baseTime: 0 }));
  }
  startWorkstationInactivityTimer(600);
  store.dispatch(resetStopwatch({ workOrderId: 1 }));
  minutes(120);
  expect(logout).not.toHaveBeenCalled();

  store.dispatch(resetStopwatch({ workOrderId: 2 }));
  minutes(10);
  expect(logout).toHaveBeenCalledTimes(1);
});

test.each<[string, () => void]>([
  ["the service has switched it off", () => startWorkstationInactivityTimer(0)],
  ["the person has signed out", stopWorkstationInactivityTimer],
  ["workstation mode has been stopped", () => setWorkstationModeIsActive(false)],
])("there is no time-out once %s", (_name, act) => {
  startWorkstationInactivityTimer(600);
  act();
  minutes(120);
  expect(logout).not.toHaveBeenCalled();
});
