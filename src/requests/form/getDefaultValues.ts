import type { WorkRequestFormDraft } from "#/data/store/workRequestForm";
import type { IWorkRequestDetailsWorkRequestFragment } from "#/requests/details/WorkRequestDetailsWorkRequest.generated";
import { getThumbnailLocalIdAndClientAttachmentsForEdit } from "#/ui/attachments/attachmentsOfForm";

/** A stored request as a draft with every field. */
export const getDefaultValues = (request: IWorkRequestDetailsWorkRequestFragment): WorkRequestFormDraft => ({
  ...getThumbnailLocalIdAndClientAttachmentsForEdit(request),
  title: request.title,
  description: request.description?.text ?? "",
  priority: request.priority ?? undefined,
  location: request.location ?? null,
  asset: request.asset ?? null,
});
