import { useEffect, useEffectEvent, useSyncExternalStore } from "react";
import { makeImgixUrl } from "#/config/imageUrls";
import { isRefusal } from "#/data/errors/Refusal";
import type { AttachmentsUpdate, ClientAttachment } from "#/data/upload/ClientAttachment";
import { isImageMime } from "#/data/upload/mimeTypes";
import type { UploadResult } from "#/data/upload/UploadResult";
import {
  followUpload,
  retryRequests,
  getUploadProgress,
  startUpload,
  stopUpload,
  subscribeToUploads,
} from "#/ui/attachments/uploading/uploads";

export interface FileUploadOptions {
  clientAttachment: ClientAttachment;
  /** The file is uploaded elsewhere or later. `onCancelUpload` then removes it. */
  skipUpload?: boolean;
  /** Receives a function that turns the owner's latest list into the next one. */
  onUpdateAttachments: (update: AttachmentsUpdate) => void;
}

export interface FileUpload {
  /** Whole percent. */
  progress: number;
  onRetryUpload: () => void;
  /** Stops the upload if it is running, otherwise removes the record. */
  onCancelUpload: () => void;
}

/**
 * Changes one record of the list, or removes it if `change` gives null. If the record isn't there or stays the same, the
 * update returns the very same list.
 */
export const changeRecord =
  (localId: string, change: (record: ClientAttachment) => ClientAttachment | null): AttachmentsUpdate =>
  (list) => {
    const record = list.find((other) => other.localId === localId);
    const changed = record && change(record);
    return changed === record ? list : list.flatMap((other) => (other === record ? (changed ?? []) : other));
  };

/** The record after its upload; nothing came of that where `result` is null. */
export function endUpload(
  record: ClientAttachment,
  result: UploadResult | null,
  error?: unknown,
): ClientAttachment {
  const { localId, localFile } = record;
  if (!result) return { ...record, status: "CANCELLED", isUnanswered: !isRefusal(error) };
  const { width, height } = localFile ?? {};
  const picture = isImageMime(result.mimeType) && { resizableUrl: makeImgixUrl(result), width, height };
  return { localId, localFile: null, status: "UPLOADED", attachment: { ...result, ...picture } };
}

/** Uploads the record's file as soon as it is rendered, and keeps the record in the owner's list up to date. */
export function useFileUpload({
  clientAttachment,
  skipUpload = false,
  onUpdateAttachments,
}: FileUploadOptions): FileUpload {
  const { localId, localFile, status } = clientAttachment;
  const update = (change: (record: ClientAttachment) => ClientAttachment | null) =>
    onUpdateAttachments(changeRecord(localId, change));

  const finish = useEffectEvent((result: UploadResult | null, error?: unknown) =>
    update((record) => endUpload(record, result, error)),
  );

  const start = useEffectEvent((id: string, state: ClientAttachment["status"]) => {
    if (skipUpload || !localFile || (state !== "PRISTINE" && state !== "UPLOADING")) return;
    const report = (result: UploadResult | null, error?: unknown) => finish(result, error);
    if (followUpload(id, report)) return;
    if (state === "PRISTINE") update((record) => ({ ...record, status: "UPLOADING" }));
    void startUpload(id, localFile, report);
  });
  useEffect(() => start(localId, status), [localId, status]);

  const progress = useSyncExternalStore(subscribeToUploads, () => getUploadProgress(localId) ?? 0);

  const onRetryUpload = () =>
    update((record) => (record.status === "CANCELLED" ? { ...record, status: "PRISTINE" } : record));
  const retry = useEffectEvent(onRetryUpload);
  useEffect(() => retryRequests.add(() => retry()), []);

  return {
    progress,
    onRetryUpload,
    onCancelUpload() {
      stopUpload(localId);
      update((record) =>
        skipUpload || record.status === "UPLOADED" || record.status === "CANCELLED"
          ? null
          : { ...record, status: "CANCELLED", isUnanswered: false },
      );
    },
  };
}
