import { useEffect, useState, useSyncExternalStore } from "react";
import { formatAttachmentToClientResult } from "#/data/upload/attachments";
import type { AttachmentsUpdate, ClientAttachment } from "#/data/upload/ClientAttachment";
import { toAdditions, toRemovals } from "#/procedures/shared/attachmentOperations";
import type { AttachmentOperation, FillRowProps } from "#/procedures/shared/fillRowProps";
import { type Files, HeldFiles } from "#/procedures/shared/HeldFiles";
import { findStoredFile } from "#/procedures/shared/findStoredFile";
import { formatUploadResultToClientResult } from "#/ui/attachments/clientAttachments";
import { useMemoizedCallback } from "#/platform/runtime/useMemoizedCallback";

export type RowAttachments = ReturnType<typeof useRowAttachments>;

const isAmong = ({ localId }: ClientAttachment, files: Files) =>
  files.some((other) => other.localId === localId);

const without = (files: Files, others: Files) => files.filter((file) => !isAmong(file, others));

const isUploaded = ({ status }: ClientAttachment) => status === "UPLOADED";

/** The files that a row shows, and the operations by which the host makes the stored ones match them. */
export function useRowAttachments({
  formItem: { id: rowId },
  valueAttachments,
  errorText,
  heldFiles,
  removedFiles,
  onAttachmentsUpdate,
  onHandleFiles,
}: FillRowProps) {
  const stored = (valueAttachments ?? [])
    .toSorted((a, b) => b.id - a.id)
    .map((attachment) => formatUploadResultToClientResult(formatAttachmentToClientResult(attachment)));
  /** Removed here while the host was still adding them: they go as soon as they are stored. */
  const [withdrawn, setWithdrawn] = useState<Files>([]);

  const [ownFiles] = useState(() => ({ added: new HeldFiles(), removed: new HeldFiles() }));
  const held = heldFiles ?? ownFiles.added;
  const heldRemovals = removedFiles ?? ownFiles.removed;
  const removed = useSyncExternalStore(heldRemovals.subscribe, () => heldRemovals.get(rowId));
  const picked = useSyncExternalStore(held.subscribe, () => held.get(rowId));
  const isLocal = ({ attachment }: ClientAttachment) => !findStoredFile(valueAttachments, attachment);
  const local = picked.filter(isLocal);
  const forgetStored = useMemoizedCallback(() => held.filter(rowId, isLocal));
  const hasArrived = local.length < picked.length;
  useEffect(() => {
    if (hasArrived) forgetStored();
  }, [hasArrived, forgetStored]);

  function report(operations: AttachmentOperation[]) {
    if (operations.length > 0) onAttachmentsUpdate?.(rowId, operations);
  }

  // If their removal has failed, they are shown again.
  const kept = errorText ? stored : without(stored, removed);

  const update = useMemoizedCallback((change: AttachmentsUpdate) => {
    onHandleFiles?.(rowId);
    // Several uploads may end before the next render.
    const before = held.get(rowId);
    const next = change([...before, ...kept]);
    const gone = without(kept, next);
    const now = without(next, kept);
    held.set(rowId, now);
    const allGone = [...without(removed, gone), ...gone];
    if (gone.length > 0) heldRemovals.set(rowId, allGone);
    const unconfirmed = without(before.filter(isUploaded), now);
    if (unconfirmed.length > 0) setWithdrawn((old) => [...old, ...unconfirmed]);
    const uploaded = now.filter(isUploaded);
    const added = without(uploaded, before.filter(isUploaded));
    // A new operation clears the row's error, so the files that failed are sent again with it.
    if (gone.length + added.length > 0)
      report([...toRemovals(errorText ? allGone : gone), ...toAdditions(errorText ? uploaded : added)]);
  });

  const unwanted = stored.filter(
    ({ attachment }) => attachment && withdrawn.some((file) => findStoredFile([attachment], file.attachment)),
  );
  // No effect event: in a component under `memo`, React never renews those.
  const removeUnwanted = useMemoizedCallback(() => update((files) => without(files, unwanted)));
  useEffect(() => {
    if (unwanted.length > 0) removeUnwanted();
  }, [unwanted.length, removeUnwanted]);

  return {
    attachments: [...local, ...kept],
    update,
    /** Repeats the operations that have had no effect on the stored files. Gives false if there are none. */
    sendAgain(): boolean {
      const operations = [...toRemovals(removed), ...toAdditions(local.filter(isUploaded))];
      report(operations);
      return operations.length > 0;
    },
    discardUnconfirmed() {
      held.filter(rowId, (file) => !isUploaded(file));
      heldRemovals.set(rowId, []);
    },
  };
}
