import { showErrorAlert } from "#/data/errors/showErrorAlert";
import { openUrl } from "#/ui/links/openUrl";

interface StoredFile {
  originalUrl?: string | null;
}

/** Opens the file in the app that can show it, or says that there is none. */
export const openFile = ({ originalUrl }: StoredFile): void => {
  openUrl(originalUrl ?? "").catch(showErrorAlert);
};
