import { countsAsPress } from "#/platform/controls/countsAsPress";
import { addBackStep } from "#/platform/navigation/backSteps";
import type { AlertButton, AlertOptions } from "./showAlert.ts";

export type { AlertButton, AlertOptions };

const COLORS = { default: "#1887fc", cancel: "#677888", destructive: "#ff3835" };

function make<Tag extends keyof HTMLElementTagNameMap>(tag: Tag, style: string, text?: string) {
  const element = document.createElement(tag);
  element.style.cssText = style;
  if (text !== undefined) element.textContent = text;
  return element;
}

const OK: AlertButton[] = [{ text: "OK" }];

/** What waits for its answer, by the function that cancels it. */
const open = new Map<() => void, { text: string; buttons: AlertButton[] }>();

export function dismissAlerts(): void {
  for (const cancel of open.keys()) cancel();
}

/** The browser's own dialog element keeps the focus inside and the page behind it out of reach. */
export function showAlert(
  title: string,
  message?: string,
  buttons = OK,
  { canBeLeft = false }: AlertOptions = {},
): void {
  const text = [title, message].filter(Boolean).join("\n");
  // As on the phone: a question with buttons of its own is always asked, as somebody waits for its answer.
  if ([...open.values()].some((other) => other.text === text && other.buttons === buttons)) return;
  const dialog = make(
    "dialog",
    "border:0;outline:0;border-radius:12px;padding:24px 24px 12px;width:min(320px,calc(100vw - 48px));box-sizing:border-box;" +
      "font:16px/1.4 -apple-system,BlinkMacSystemFont,Segoe UI,Roboto,Helvetica,Arial,sans-serif;color:#1a1a1a;box-shadow:0 8px 32px #0000004d",
  );
  dialog.setAttribute("role", "alertdialog");
  dialog.setAttribute("aria-label", text);
  dialog.append(make("h2", "margin:0 0 8px;font-size:20px;line-height:1.3", title));
  if (message) dialog.append(make("p", "margin:0;white-space:pre-line;overflow-wrap:anywhere", message));

  const row = make("div", "display:flex;flex-wrap:wrap;justify-content:flex-end;gap:4px;margin:16px -12px 0");
  dialog.append(row);

  const cancel = () => close(buttons.find((button) => button.style === "cancel"));
  open.set(cancel, { text, buttons });
  const leave = () => {
    if (canBeLeft) cancel();
    return true;
  };
  const forgetBackStep = addBackStep(leave);
  function close(button?: AlertButton) {
    open.delete(cancel);
    forgetBackStep();
    dialog.close();
    dialog.remove();
    button?.onPress?.();
  }

  for (const button of buttons) {
    const element = make(
      "button",
      `min-width:64px;min-height:44px;padding:0 12px;border:0;background:none;cursor:pointer;font:inherit;` +
        `font-weight:bold;color:${COLORS[button.style ?? "default"]}`,
      button.text,
    );
    element.addEventListener("click", (nativeEvent) => {
      if (countsAsPress({ nativeEvent }, element)) close(button);
    });
    row.append(element);
  }
  dialog.addEventListener("cancel", (event) => {
    event.preventDefault();
    leave();
  });
  dialog.tabIndex = -1;
  const show = () => {
    dialog.showModal();
    // The first button has the focus now, and would take the next blank of somebody who is typing.
    dialog.focus();
  };
  // Pressing Escape again closes the dialog whatever the page says.
  dialog.addEventListener("close", () => dialog.isConnected && show());
  document.body.append(dialog);
  show();
}
