/*
 * Goes through the organizations in the current person's base folder and rewrites their pending
 * and cached work orders one file at a time. In both kinds a row's single `valueAttachment` moves
 * into a list, but a pending row gets an operation to carry out, while a cached row gets the
 * attachment itself. It has to run after the shared folder has been moved, since it looks only
 * under the person's own path.
 */
import type { IAttachmentFragment } from "#/data/fragments/AttachmentFragment.generated";
import { IFormRowAttachmentOperation } from "#/data/schema.generated";
import type { PendingRowData } from "#/data/store/offlineData";
import type { UploadResult } from "#/data/upload/UploadResult";
import { CACHED_FILES } from "#/offline/files/cachedFiles";
import { listIds, readAndParseFile, writeFile } from "#/offline/files/fileOperations";
import { getBasePath, getCachedPath, getPendingPath } from "#/offline/files/paths";
import { PENDING_FILE } from "#/offline/files/pendingFiles";

interface OldPending {
  procedureData?: Record<string, PendingRowData & { valueAttachment?: UploadResult }>;
}

interface OldCached {
  form?: { rows?: { valueAttachment?: IAttachmentFragment; valueAttachments?: IAttachmentFragment[] }[] };
}

/** Turns the one file that a row of a procedure could hold before build 187 into a list. */
export async function migrateRowAttachments(): Promise<void> {
  for (const organizationId of await listIds(getBasePath())) {
    await rewriteEach<OldPending>(getPendingPath(organizationId), PENDING_FILE, ({ procedureData }) => {
      for (const row of Object.values(procedureData ?? {})) {
        const attachment = row.valueAttachment;
        if (!attachment) continue;
        const operation = IFormRowAttachmentOperation.Add;
        // The file's id is repeated as `attachmentId` because changeRowFiles counts on from the
        // lowest one in the record: after a file with -5, the next added one gets -6.
        (row.valueAttachmentsOperations ??= []).push({ attachment, attachmentId: attachment.id, operation });
        // A migration that is broken off runs again, and must not add the file twice.
        delete row.valueAttachment;
      }
    });
    await rewriteEach<OldCached>(getCachedPath(organizationId), CACHED_FILES.details, ({ form }) => {
      for (const row of form?.rows ?? []) {
        if (row.valueAttachment) (row.valueAttachments ??= []).push(row.valueAttachment);
        delete row.valueAttachment;
      }
    });
  }
}

/**
 * `change` alters the parsed content in place, and the whole file is then written back, even if
 * nothing in it was old. A missing or unparsable file is skipped and stays as it is. A failed
 * write doesn't throw, so the loop goes on to the next id.
 */
async function rewriteEach<Content>(folder: string, name: string, change: (content: Content) => void) {
  for (const id of await listIds(folder)) {
    const path = `${folder}/${id}/${name}`;
    const content = await readAndParseFile<Content>(path);
    if (!content) continue;
    change(content);
    await writeFile(path, content);
  }
}
