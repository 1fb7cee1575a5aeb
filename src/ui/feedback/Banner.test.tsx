import { act } from "react";
import { createRoot } from "react-dom/client";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import type { BannerRecord } from "#/ui/feedback/Banner";
import { BannerContainer } from "#/ui/feedback/BannerContainer";

vi.stubGlobal("IS_REACT_ACT_ENVIRONMENT", true);

const { Banner, makeSuccess, makeError, makeInfo } = BannerContainer;
const onRemove = vi.fn<() => void>();
let page: HTMLElement;
let root: ReturnType<typeof createRoot>;
const show = (banner: BannerRecord | null) =>
  act(() => root.render(<Banner banner={banner} onRemove={onRemove} />));
const pass = (milliseconds: number) => act(() => vi.advanceTimersByTime(milliseconds));

beforeEach(() => {
  vi.useFakeTimers();
  onRemove.mockClear();
  page = document.createElement("div");
  root = createRoot(page);
});
afterEach(() => {
  act(() => root.unmount());
  vi.useRealTimers();
});

test("a success closes by itself, and a new one with the same message shows again", () => {
  const saved = makeSuccess("Saved");
  show(saved);
  pass(1499);
  expect(page.textContent).toBe("Saved");
  pass(1);
  show(saved);
  expect(page.textContent).toBe("");
  expect(onRemove).toHaveBeenCalledOnce();
  show(makeSuccess("Saved"));
  expect(page.textContent).toBe("Saved");
});

test("an error replaces a success, and stays until it is closed", () => {
  show(makeSuccess("Saved"));
  pass(1000);
  show(makeError("Failed"));
  pass(10_000);
  expect(page.textContent).toBe("Failed");
  act(() => page.querySelector("button")?.click());
  expect(page.textContent).toBe("");
  expect(onRemove).toHaveBeenCalledOnce();
});

test("a banner that its owner has removed doesn't report later that it has closed", () => {
  show(makeInfo("Sending", 1500));
  show(null);
  pass(2000);
  expect(onRemove).not.toHaveBeenCalled();
});
