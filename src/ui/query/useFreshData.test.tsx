import { act } from "react";
import { createRoot } from "react-dom/client";
import { expect, test, vi } from "vitest";
import { emitNavigationEvent } from "#/platform/navigation/events";
import { useFreshData } from "#/ui/query/useFreshData";

vi.stubGlobal("IS_REACT_ACT_ENVIRONMENT", true);

let appState = "active";
let tellMissedChanges = (_isConnected: boolean) => {};
vi.mock("#/platform/device/appState", () => ({
  getAppState: () => appState,
  isActive: (state: string) => state === "active",
}));
vi.mock("#/data/graphql/late/missedChanges", () => ({
  onMissedChanges: (listener: typeof tellMissedChanges) => {
    tellMissedChanges = listener;
    return () => {};
  },
}));

const screen = { componentId: "pump-1", componentName: "screens.asset.details" };
const events = {
  appear: () => emitNavigationEvent("componentDidAppear", screen),
  disappear: () => emitNavigationEvent("componentDidDisappear", screen),
  appearElsewhere: () => emitNavigationEvent("componentDidAppear", { ...screen, componentId: "pump-2" }),
  leave: () => {
    appState = "background";
  },
  return: () => {
    appState = "active";
    tellMissedChanges(false);
  },
  connect: () => tellMissedChanges(true),
};

test.each<{ events: (keyof typeof events)[]; always?: boolean; loading?: boolean; refetches: number }>([
  { events: ["appear"], refetches: 0 },
  { events: ["leave", "return"], refetches: 1 },
  { events: ["leave", "return"], loading: true, refetches: 0 },
  { events: ["connect"], loading: true, refetches: 1 },
  { events: ["disappear", "connect", "appear", "disappear", "appear"], loading: true, refetches: 1 },
  { events: ["disappear", "leave", "return"], refetches: 0 },
  { events: ["disappear", "leave", "return", "appearElsewhere", "appear"], refetches: 1 },
  { events: ["disappear", "leave", "return", "appear", "disappear", "appear"], refetches: 1 },
  { events: ["appear", "disappear", "appear"], always: true, refetches: 2 },
  { events: ["appear"], always: true, loading: true, refetches: 0 },
])("$events: $refetches refetches", ({ events: sequence, always = false, loading = false, refetches }) => {
  const refetch = vi.fn<() => Promise<void>>(async () => {});
  function Screen() {
    useFreshData({ componentId: screen.componentId, loading, alwaysRefetchOnAppear: always, refetch });
    return null;
  }
  const root = createRoot(document.createElement("div"));
  act(() => root.render(<Screen />));
  for (const event of sequence) act(events[event]);
  expect(refetch).toHaveBeenCalledTimes(refetches);
  act(() => root.unmount());
});
