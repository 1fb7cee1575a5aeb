import { act, type ReactNode, use } from "react";
import { createRoot } from "react-dom/client";
import { expect, test, vi } from "vitest";
import { FreezeWithSettings } from "#/ui/navigation/FreezeWithSettings";
import { navigation } from "#/platform/navigation/navigation";
import { RequiredFieldsContext } from "#/session/requiredFields";

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

const Reader = ({ children }: { children?: ReactNode }) => (
  <>
    {use(RequiredFieldsContext).workOrder.join()}
    {children}
  </>
);

const Part = () => <Reader />;

const content = (
  <Reader>
    <Part />
  </Reader>
);

const run = (command: () => unknown) => act(async () => void command());

test("a setting that changes while the screen is covered reaches all that reads it", async () => {
  vi.useFakeTimers();
  const place = document.body.appendChild(document.createElement("div"));
  const root = createRoot(place);
  const screen = <FreezeWithSettings componentId="list">{content}</FreezeWithSettings>;
  const show = (workOrder: string[]) =>
    act(async () =>
      root.render(<RequiredFieldsContext value={{ workOrder }}>{screen}</RequiredFieldsContext>),
    );
  await run(() => navigation.setRoot({ component: { id: "list", name: "list" } }));
  await show(["title"]);
  expect(place.textContent).toBe("titletitle");
  await run(() => navigation.push("list", { component: { id: "details", name: "details" } }));
  await run(() => vi.advanceTimersByTime(1000));
  await show(["priority"]);
  await run(() => navigation.pop("details"));
  expect(place.textContent).toBe("prioritypriority");
});
