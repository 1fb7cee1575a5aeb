import { showErrorAlert } from "#/data/errors/showErrorAlert";
import { openUrl } from "#/ui/links/openUrl";

interface StoredFile {
  originalUrl?: string | null;
}

/** Opens the file in its app, or says that none can. */
export const openFile = ({ originalUrl }: StoredFile): void => {
  openUrl(originalUrl ?? "").catch(showErrorAlert);
};
