import { act } from "react";
import { createRoot } from "react-dom/client";
import { afterEach, expect, test, vi } from "vitest";
import { useSearchBarProvider } from "#/ui/search/SearchBarProvider";

vi.stubGlobal("IS_REACT_ACT_ENVIRONMENT", true);

afterEach(() => vi.useRealTimers());

test("the debounced query follows once the person has stopped typing", () => {
  vi.useFakeTimers();
  const page = document.createElement("div");
  const root = createRoot(page);
  const searches: string[] = [];
  let clear: (() => void) | undefined;
  function Screen() {
    const { debouncedQuery, renderSearchBar, clearQuery } = useSearchBarProvider({ componentId: "screen" });
    clear = clearQuery;
    if (searches.at(-1) !== debouncedQuery) searches.push(debouncedQuery);
    return renderSearchBar();
  }
  act(() => root.render(<Screen />));
  const input = page.querySelector("input");
  const type = (text: string) =>
    act(() => {
      // React notices only changes that are made with the element's own setter.
      Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, "value")?.set?.call(input, text);
      input?.dispatchEvent(new Event("input", { bubbles: true }));
    });

  for (const text of ["p", "pu", "pum"]) {
    type(text);
    act(() => vi.advanceTimersByTime(200));
  }
  expect(searches).toEqual([""]);
  act(() => vi.advanceTimersByTime(50));
  type("pum ");
  act(() => vi.advanceTimersByTime(250));
  expect(searches).toEqual(["", "pum"]);
  act(() => clear?.());
  expect(input?.value).toBe("");
  act(() => vi.advanceTimersByTime(250));
  expect(searches).toEqual(["", "pum", ""]);
  act(() => root.unmount());
});
