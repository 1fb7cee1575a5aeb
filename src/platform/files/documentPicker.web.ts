import { keepBrowserFile } from "#/platform/files/browserFiles";
import { chooseFiles } from "#/platform/files/chooseFiles";
import type { PickedDocument } from "./documentPicker.ts";

export async function pickDocument(): Promise<PickedDocument | null> {
  const [file] = await chooseFiles();
  return file ? { uri: keepBrowserFile(file), name: file.name, type: file.type || undefined } : null;
}
