import { useState, useSyncExternalStore } from "react";
import { getFailedIds, getUploadIds, subscribeToUploads } from "#/ui/attachments/uploading/uploads";

/** What has become of the uploads that began after this component. For screens whose rows hold their files themselves. */
export function useUploadsSince() {
  const [earlier] = useState(() => [...getUploadIds(), ...getFailedIds()]);
  const isOwn = (id: string) => !earlier.includes(id);
  const isUploading = useSyncExternalStore(subscribeToUploads, () => getUploadIds().some(isOwn));
  return { isUploading, hasFailed: () => getFailedIds().some(isOwn) };
}
