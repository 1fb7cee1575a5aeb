import { getDocumentAsync } from "expo-document-picker";
import { File, Paths } from "expo-file-system";
import { getUuid } from "#/platform/runtime/getUuid";

export interface PickedDocument {
  uri: string;
  name: string;
  /** MIME type. */
  type?: string;
}

/** One file of any type, or null when the person goes back. */
export async function pickDocument(): Promise<PickedDocument | null> {
  // The picker would copy the file where the app is drawn: it would stand still while a cloud drive fetches it.
  const { assets } = await getDocumentAsync({ copyToCacheDirectory: false });
  const document = assets?.[0];
  if (!document) return null;
  const source = new File(document.uri);
  const copy = new File(Paths.cache, getUuid() + Paths.extname(document.name));
  await source.copy(copy);
  // Of a file that its provider only streams, nothing is copied.
  if (copy.size === 0) copy.write(await source.bytes());
  return { uri: copy.uri, name: document.name, type: document.mimeType };
}
