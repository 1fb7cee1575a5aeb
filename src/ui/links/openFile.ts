import { showErrorAlert } from "#/data/errors/showErrorAlert";
import { openUrl } from "#/ui/links/openUrl";

/** Opens the file in the app that can show it, or says that there is none. */
export const openFile = ({ originalUrl }: { originalUrl?: string | null }): void => {
  openUrl(originalUrl ?? "").catch(showErrorAlert);
};
