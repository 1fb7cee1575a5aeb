import { act, type ReactNode, useEffect } from "react";
import { createRoot, type Root } from "react-dom/client";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { catchDrawingErrors } from "#/app/screens/catchDrawingErrors";
import { logger } from "#/outside/logger";
import { FreezeWhileCovered } from "#/platform/navigation/FreezeWhileCovered";
import { getTree, isScreenOpen, navigation } from "#/platform/navigation/navigation";
import { NavigationRoot } from "#/platform/navigation/NavigationRoot";
import { registerComponent } from "#/platform/navigation/registry";
import type { ComponentProps, NavigationOptions } from "#/platform/navigation/types";
import { ModalSheet } from "#/ui/sheets/ModalSheet";

vi.mock("react-native-safe-area-context", async () => ({
  initialWindowMetrics: null,
  SafeAreaProvider: ({ children }: { children: ReactNode }) => children,
  SafeAreaInsetsContext: (await import("react")).createContext(null),
  useSafeAreaInsets: () => ({ top: 0, right: 0, bottom: 0, left: 0 }),
}));
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

/** The ids of all components that were built, in their order. */
let built: string[] = [];
let root: Root;

function Content({ componentId }: ComponentProps) {
  useEffect(() => void built.push(componentId), [componentId]);
  return null;
}

registerComponent("plain", ({ componentId }: ComponentProps) => (
  <FreezeWhileCovered componentId={componentId}>
    <Content componentId={componentId} />
  </FreezeWhileCovered>
));
registerComponent("withSheet", () => (
  <ModalSheet height={200} onClosed={() => built.push("closed")}>
    Costs
  </ModalSheet>
));
registerComponent(
  "broken",
  catchDrawingErrors(() => {
    throw new Error("Can't be drawn");
  }),
);

const screen = (id: string, options?: NavigationOptions, name = "plain") => ({
  component: { id, name, options },
});
const tab = (id: string) => ({ stack: { id: `${id}-tab`, children: [screen(id)] } });
const tabs = { bottomTabs: { id: "tabs", children: [tab("first"), tab("second")] } };
const run = (commands: () => unknown) => act(async () => void commands());

beforeEach(async () => {
  await run(() => navigation.setRoot(screen("start")));
  root = createRoot(document.body.appendChild(document.createElement("div")));
  await run(() => root.render(<NavigationRoot />));
  built = [];
});
afterEach(() => run(() => root.unmount()));

test("setting the same tabs again builds the open one anew; the others aren't built before they are opened", async () => {
  await run(() => navigation.setRoot(tabs));
  await run(() => navigation.setRoot(tabs));
  expect(built).toEqual(["first", "first"]);
});

test("a tab's first screen is built even if a link covers it at once", async () => {
  await run(() => [navigation.setRoot(tabs), navigation.push("first", screen("linked"))]);
  expect(built).toEqual(["first", "linked"]);
});

test("the second tap of a double tap opens nothing; after going back, the next tap does", async () => {
  await run(() => [navigation.push("start", screen("details")), navigation.push("start", screen("again"))]);
  await run(() => [navigation.showModal(screen("viewer")), navigation.showModal(screen("viewer again"))]);
  expect(built).toEqual(["details", "viewer"]);
  await run(() => [navigation.goBack(), navigation.goBack(), navigation.push("start", screen("other"))]);
  expect(built).toEqual(["details", "viewer", "other"]);
});

const record = (id: string, recordId: number) => ({
  component: { id, name: "plain", passProps: { recordId } },
});

test("each of two notifications in a row opens its record, but a second tap on one opens nothing", async () => {
  await run(() => navigation.setRoot(tabs));
  await run(() => navigation.push("first-tab", record("notified", 1)));
  await run(() => navigation.push("first-tab", record("again", 1)));
  await run(() => navigation.push("first-tab", record("other", 2)));
  expect(built).toEqual(["first", "notified", "other"]);
});

test("a second notification opens its screen over the first one's, also right after another tab was opened", async () => {
  const clock = vi.spyOn(Date, "now");
  await run(() => navigation.setRoot(tabs));
  await run(() => navigation.push("first-tab", screen("notified")));
  clock.mockReturnValue(Date.now() + 60_000);
  await run(() => navigation.mergeOptions("tabs", { bottomTabs: { currentTabId: "second-tab" } }));
  await run(() => navigation.push("first-tab", screen("notified again")));
  clock.mockRestore();
  expect(getTree().root).toMatchObject({ stacks: [{ screens: [{}, {}, { id: "notified again" }] }, {}] });
});

test("a form that a notification covers hands over what it has saved when the person is back", async () => {
  await run(() => navigation.setRoot(tabs));
  await run(() => navigation.push("first", screen("picker")));
  await run(() => navigation.push("picker", screen("form")));
  await run(() => navigation.push("first-tab", screen("notified")));
  const handOver = vi.fn<(isBack: boolean) => void>();
  await run(() => navigation.close("form", { waitsForReturn: true }).then(handOver));
  expect(handOver).not.toHaveBeenCalled();
  await run(() => navigation.goBack());
  expect(handOver).toHaveBeenCalledExactlyOnceWith(true);
});

test("whoever has gone to another tab while a form was saved isn't led on, but a picker there gets what was made", async () => {
  await run(() => navigation.setRoot(tabs));
  await run(() => navigation.push("first", screen("picker")));
  await run(() => navigation.push("picker", screen("form")));
  expect(built).toContain("form");
  await run(() => navigation.mergeOptions("tabs", { bottomTabs: { currentTabId: "second-tab" } }));
  expect(await navigation.close("form")).toBe(false);
  expect(await navigation.close("picker", { waitsForReturn: true })).toBe(true);
});

test("a finished screen closes behind another tab, where it would offer the same once more, but not under a form", async () => {
  await run(() => navigation.setRoot(tabs));
  await run(() => navigation.push("first", screen("template")));
  await run(() => navigation.push("template", screen("form")));
  await run(() => navigation.closeIfOnTop("template"));
  expect(isScreenOpen("form")).toBe(true);
  await run(() => navigation.goBack());
  await run(() => navigation.mergeOptions("tabs", { bottomTabs: { currentTabId: "second-tab" } }));
  await run(() => navigation.closeIfOnTop("template"));
  expect(isScreenOpen("template")).toBe(false);
});

const titled = (text: string) => ({ topBar: { title: { text } } });
const hear = () => [document.activeElement?.getAttribute("aria-label"), document.title.split(" ·")[0]];

test("screen readers hear which screen has opened, and to which they come back", async () => {
  await run(() => navigation.push("start", screen("details", titled("Pump"))));
  expect(hear()).toEqual(["Pump", "Pump"]);
  await run(() => navigation.push("details", screen("history", titled("Readings"))));
  expect(hear()).toEqual(["Readings", "Readings"]);
  await run(() => navigation.goBack());
  expect(hear()).toEqual(["Pump", "Pump"]);
});

test("a title component with an id of its own is shown with its screen", async () => {
  const title = { component: { name: "plain", id: "title" } };
  await run(() => navigation.push("start", screen("thread", { topBar: { title } })));
  expect(built).toContain("title");
});

test("a screen that can't be drawn is reported and says so, and the way back works", async () => {
  const report = vi.spyOn(logger, "error").mockImplementation(() => {});
  await import("#/ui/query/QueryErrorView");
  await run(() => navigation.push("start", screen("details", {}, "broken")));
  await vi.waitFor(() => expect(document.body.textContent).toContain("Oops! Unexpected error…"));
  expect(report).toHaveBeenCalledWith(new Error("Can't be drawn"), expect.anything());

  await run(() => document.querySelector<HTMLElement>("[aria-label=Back]")?.click());
  expect(document.body.textContent).not.toContain("Oops!");
});

test("an open sheet hides while a screen lies over it; Back closes that screen, and the sheet returns", async () => {
  Element.prototype.animate = vi.fn<Element["animate"]>();
  await run(() => navigation.push("start", screen("costs", {}, "withSheet")));
  const sheet = document.querySelector("dialog");

  await run(() => navigation.showModal(screen("viewer")));
  expect(sheet?.open).toBe(false);
  await run(() => navigation.goBack());
  expect(getTree().modals).toEqual([]);
  expect(sheet?.open).toBe(true);
  expect(built).not.toContain("closed");
});
