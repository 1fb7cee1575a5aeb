import { mergeOptions } from "#/platform/navigation/options";

/** What had the focus and is still there, the latest last. */
const trail = new Set<HTMLElement>();
let latest: HTMLElement | undefined;

/** A page that has just opened is read from its top, and taking the focus would hold up what it shows first. */
export const isUntouched = (): boolean => !latest;

/** To what had it before, as far as that can still take it, else to the screen itself. */
export function returnFocus(screen: HTMLElement): void {
  for (const element of [...trail].toReversed()) {
    // Into a text only the person goes: phones open their keyboard.
    if (!screen.contains(element) || element.matches("input, textarea")) continue;
    element.focus({ preventScroll: true });
    // What is hidden or lies behind a dialog refuses it.
    if (document.activeElement === element) return;
  }
  screen.focus({ preventScroll: true });
}

/** Screen readers say a name only as the focus comes. */
export function announce(screen: HTMLElement): void {
  screen.blur();
  screen.focus({ preventScroll: true });
}

document.addEventListener("focusin", ({ target }) => {
  if (!(target instanceof HTMLElement)) return;
  // By themselves, browsers leave what is cut off at a side as it is. A text must lie still: a press sets its cursor.
  if (target.matches("[tabindex='0']:focus-visible"))
    target.scrollIntoView({ block: "nearest", inline: "nearest" });
  for (const element of trail) if (!element.isConnected) trail.delete(element);
  trail.delete(target);
  trail.add(target);
  latest = target;
});

/** Enter takes the focus from a text, which closes a phone's keyboard. Whoever has keys of their own stays there. */
document.addEventListener(
  "keydown",
  ({ key, target }) => {
    if (key !== "Enter" || !(target instanceof HTMLElement) || !target.matches("input, textarea")) return;
    if (!matchMedia("(hover: hover)").matches) return;
    const stay = ({ relatedTarget }: FocusEvent) => {
      // Later: it may just be on its way out of the page.
      if (!relatedTarget) queueMicrotask(() => target.focus({ preventScroll: true }));
    };
    // In a text of several lines Enter takes nothing, and what closes the keyboard later is meant.
    document.addEventListener("focusout", stay, { once: true, signal: AbortSignal.timeout(100) });
  },
  { capture: true },
);

/** The same tab or button, which another view has drawn again: the tabs above a thread replace those above the details. */
const findAgain = ({ role, textContent }: HTMLElement) =>
  role
    ? [...document.querySelectorAll<HTMLElement>(`[role=${role}]`)].find(
        (element) => element.textContent === textContent && element.checkVisibility(),
      )
    : undefined;

/** Browsers drop the focus with an element that is removed or disabled: keyboard and screen reader would lose their place. */
new MutationObserver(() => {
  const { activeElement, body } = document;
  if (
    latest instanceof HTMLButtonElement &&
    latest.disabled &&
    (activeElement === latest || activeElement === body)
  ) {
    // It is called disabled all the same, and ignores presses.
    latest.disabled = false;
    latest.focus({ preventScroll: true });
  } else if (latest?.isConnected === false && activeElement === body) {
    findAgain(latest)?.focus({ preventScroll: true });
    if (document.activeElement === body) returnFocus(body);
  } else {
    const screen = activeElement?.closest("[role=group][tabindex='-1']");
    const heading = !screen?.ariaLabel && screen?.querySelector("h1, h2")?.textContent;
    if (heading) mergeOptions(screen.id, { heading });
  }
}).observe(document, { subtree: true, childList: true, attributeFilter: ["disabled"] });
