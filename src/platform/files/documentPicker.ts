import { getDocumentAsync } from "expo-document-picker";
import { File, Paths } from "expo-file-system";
import { getUuid } from "#/platform/runtime/getUuid";
import { withTimeLimit } from "#/platform/runtime/withTimeLimit";

/** In milliseconds. */
const FETCH_LIMIT = 5 * 60_000;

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
  const copy = new File(Paths.cache, getUuid() + (/\.\w+$/.exec(document.name)?.[0] ?? ""));
  const fetchFile = async () => {
    await source.copy(copy);
    // Of a file that its provider only streams, nothing is copied.
    if (copy.size === 0) copy.write(await source.bytes());
  };
  // The form that it is for waits, and a cloud drive may never answer.
  await withTimeLimit(fetchFile(), FETCH_LIMIT);
  return { uri: copy.uri, name: document.name, type: document.mimeType };
}
