import { useState, useSyncExternalStore } from "react";
import { getUploadIds, subscribeToUploads } from "#/ui/attachments/uploading/uploads";

/** Whether an upload that began in this component's time is under way. For a screen whose rows keep their own files. */
export function useIsUploading(): boolean {
  const [earlier] = useState(getUploadIds);
  return useSyncExternalStore(subscribeToUploads, () => getUploadIds().some((id) => !earlier.includes(id)));
}
