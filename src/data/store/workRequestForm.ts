import type { Sent } from "#/data/graphql/late/createOnce";
import type { ICreateWorkRequestInput } from "#/data/schema.generated";
import { createFormSlice } from "#/data/store/createFormSlice";
import type { WorkOrderFormDraft } from "#/data/store/workOrderForm";

/** A request until it is sent: the part of a work order that a requester can tell. */
export interface WorkRequestFormDraft extends Pick<
  WorkOrderFormDraft,
  "title" | "description" | "priority" | "location" | "asset" | "clientAttachments" | "thumbnailLocalId"
> {
  sent?: Sent<ICreateWorkRequestInput>;
}

export const workRequestForm = createFormSlice<WorkRequestFormDraft>("workRequestForm", "WorkRequestForm");
