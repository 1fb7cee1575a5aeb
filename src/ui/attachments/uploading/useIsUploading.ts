import { useState, useSyncExternalStore } from "react";
import { getUploadIds, subscribeToUploads } from "#/ui/attachments/uploading/uploads";

/** Whether an upload is running that began after this component. For screens whose rows hold their files themselves. */
export function useIsUploading(): boolean {
  const [earlier] = useState(getUploadIds);
  return useSyncExternalStore(subscribeToUploads, () => getUploadIds().some((id) => !earlier.includes(id)));
}
