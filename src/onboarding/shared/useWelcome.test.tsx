/*
 * Checks that the offer of the demo mode depends on the screen still being mounted when the delay
 * of `useWelcome` ends. Each case sets the flag in the real store, renders a small screen and
 * unmounts it after its lifetime, all on fake timers.
 */
import { act } from "react";
import { createRoot } from "react-dom/client";
import { Provider } from "react-redux";
import { afterEach, expect, test, vi } from "vitest";
import { updateOnboardingState } from "#/data/store/onboarding";
import { store } from "#/data/store/store";
import { useWelcome } from "#/onboarding/shared/useWelcome";
import { navigation } from "#/platform/navigation/navigation";

vi.stubGlobal("IS_REACT_ACT_ENVIRONMENT", true);

afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

function Screen() {
  return useWelcome().featuresSheet;
}

// The delay is 3000 ms: a screen that lives just that long sees its timer fire, while at 2900 ms
// the unmount clears it 100 ms early.
test.each([
  { lifetime: 3000, offers: 1 },
  // Otherwise the offer could come after a sign-out, over the next person's first screen.
  { lifetime: 2900, offers: 0 },
])("a screen that lives $lifetime ms offers the demo $offers times", ({ lifetime, offers }) => {
  vi.useFakeTimers();
  const showModal = vi.spyOn(navigation, "showModal").mockResolvedValue();
  store.dispatch(updateOnboardingState({ shouldShowDemoModeStartModal: true }));
  const root = createRoot(document.createElement("div"));
  act(() =>
    root.render(
      <Provider store={store}>
        <Screen />
      </Provider>,
    ),
  );
  act(() => void vi.advanceTimersByTime(lifetime));
  act(() => root.unmount());
  // Runs well past the delay after the unmount, so a timer that was left behind would fire and be
  // counted.
  vi.advanceTimersByTime(10_000);
  expect(showModal).toHaveBeenCalledTimes(offers);
});
