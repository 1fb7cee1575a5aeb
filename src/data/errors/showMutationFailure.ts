import { showErrorAlert } from "#/data/errors/showErrorAlert";

/** Tells all that `runSingleMutation` found wrong in one alert. */
export const showMutationFailure = (failure: { errors: string[]; errorMessage: string }): void =>
  showErrorAlert(failure.errors.length > 0 ? failure.errors : failure.errorMessage);
