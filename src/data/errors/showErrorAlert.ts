import { sessionExpired } from "#/data/errors/errorKinds";
import { signInAgain } from "#/data/errors/signInAgain";
import { ensureError } from "#/outside/ensureError";
import { type AlertButton, showAlert } from "#/platform/controls/showAlert";

type Shown = string | Error;

/**
 * "Sign Out" at once: whoever closes a form on the way to another one loses what they have typed. Without a connection
 * nobody can sign in again: "OK" lets them go on offline.
 */
const signOut: AlertButton[] = [{ text: "OK" }, { text: "Sign Out", onPress: signInAgain }];

/** Says nothing where there is no text: see `SessionEnded`. */
export function showErrorAlert(
  errors: Shown | readonly Shown[] | null | undefined,
  buttons?: AlertButton[],
  title = "An error occurred",
): void {
  if (!errors) return;
  const told = [errors].flat().filter((error) => error !== "");
  const texts = told.map((error) => ensureError(error).message);
  const [first] = texts;
  if (first === undefined) return;
  const answers = first.endsWith(sessionExpired) ? signOut : buttons;
  if (texts.length === 1) showAlert(title, first, answers);
  else showAlert("The following errors occurred", texts.map((text) => `• ${text}`).join("\n"), buttons);
}
