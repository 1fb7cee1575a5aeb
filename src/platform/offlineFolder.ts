import { Directory, Paths } from "expo-file-system";

/** Holds the work that can go on without a connection. */
export async function deleteOfflineFolder(): Promise<void> {
  const folder = new Directory(Paths.document, "offline");
  if (folder.exists) folder.delete();
}
