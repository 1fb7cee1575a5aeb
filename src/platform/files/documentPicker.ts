import { getDocumentAsync } from "expo-document-picker";

export interface PickedDocument {
  uri: string;
  name: string;
  /** MIME type. */
  type?: string;
}

/** One file of any type, or null when the person goes back. */
export async function pickDocument(): Promise<PickedDocument | null> {
  const { assets } = await getDocumentAsync({ multiple: false });
  const document = assets?.[0];
  return document ? { uri: document.uri, name: document.name, type: document.mimeType } : null;
}
