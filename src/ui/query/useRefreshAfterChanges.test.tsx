import { act } from "react";
import { createRoot } from "react-dom/client";
import { expect, test, vi } from "vitest";
import { useRefreshAfterChanges } from "#/ui/query/useRefreshAfterChanges";

vi.stubGlobal("IS_REACT_ACT_ENVIRONMENT", true);
vi.mock("#/platform/navigation/hooks", () => ({ useIsCovered: () => false }));

test("a change that comes just as an earlier one is looked at isn't missed", () => {
  vi.useFakeTimers();
  const heard = { onChange: () => {} };
  const refresh = vi.fn<() => void>().mockImplementationOnce(() => heard.onChange());
  function Screen() {
    Object.assign(heard, { onChange: useRefreshAfterChanges("overview", refresh) });
    return null;
  }
  const root = createRoot(document.createElement("div"));
  act(() => root.render(<Screen />));
  act(heard.onChange);
  for (let second = 0; second < 5; second++) act(() => void vi.advanceTimersByTime(1000));
  expect(refresh).toHaveBeenCalledTimes(2);
  act(() => root.unmount());
  vi.useRealTimers();
});
