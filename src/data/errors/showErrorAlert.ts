import { ensureError } from "#/outside/ensureError";
import { type AlertButton, showAlert } from "#/platform/controls/showAlert";

type Shown = string | Error;

/** Says nothing where there is no text: see `SessionEnded`. */
export function showErrorAlert(
  errors: Shown | readonly Shown[] | null | undefined,
  buttons?: AlertButton[],
): void {
  if (!errors) return;
  const told = [errors].flat().filter((error) => error !== "");
  const texts = told.map((error) => ensureError(error).message);
  const [first] = texts;
  if (first === undefined) return;
  if (texts.length === 1) showAlert("An error occurred", first, buttons);
  else showAlert("The following errors occurred", texts.map((text) => `• ${text}`).join("\n"), buttons);
}
