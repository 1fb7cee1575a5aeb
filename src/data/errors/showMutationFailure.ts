import { showErrorAlert } from "#/data/errors/showErrorAlert";
import type { AlertButton } from "#/platform/controls/showAlert";

interface Failure {
  errors?: string[];
  errorMessage: string;
  title?: string;
}

/** How a failed save is told, wherever the screen has no better place for it. */
export const showMutationFailure = (
  { errors = [], errorMessage, title }: Failure,
  buttons?: AlertButton[],
): void => showErrorAlert(errors.length > 0 ? errors : errorMessage, buttons, title);
