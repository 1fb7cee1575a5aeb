import { createFormSlice } from "#/data/store/createFormSlice";
import type { WorkOrderFormDraft } from "#/data/store/workOrderForm";

/** A request until it is sent: the part of a work order that a requester can tell. */
export type WorkRequestFormDraft = Pick<
  WorkOrderFormDraft,
  "title" | "description" | "priority" | "location" | "asset" | "clientAttachments" | "thumbnailLocalId"
>;

export const workRequestForm = createFormSlice<WorkRequestFormDraft>("workRequestForm", "WorkRequestForm");
