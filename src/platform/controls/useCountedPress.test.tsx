import { useState } from "react";
import { flushSync } from "react-dom";
import { createRoot } from "react-dom/client";
import { expect, test, vi } from "vitest";
import { Pressable } from "#/platform/controls/Pressable";
import { PressableText } from "#/platform/controls/PressableText";

test.each([
  ["text", "button", PressableText, Pressable],
  ["button", "text", Pressable, PressableText],
])("a double tap on a %s doesn't press the %s that has come under the finger", (_from, _to, First, Next) => {
  const press = vi.fn<() => void>();
  function Screen() {
    const [isOpen, setOpen] = useState(false);
    return isOpen ? <Next onPress={press} /> : <First onPress={() => setOpen(true)} />;
  }
  const page = document.body.appendChild(document.createElement("div"));
  flushSync(() => createRoot(page).render(<Screen />));
  const click = (detail: number) =>
    flushSync(() =>
      page.firstElementChild?.dispatchEvent(new MouseEvent("click", { detail, bubbles: true })),
    );
  click(1);
  click(2);
  expect(press).not.toHaveBeenCalled();
  click(1);
  click(2);
  expect(press).toHaveBeenCalledTimes(2);
});
