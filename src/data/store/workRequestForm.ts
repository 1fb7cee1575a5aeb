import { createFormSlice } from "#/data/store/createFormSlice";
import type { WorkOrderFormDraft } from "#/data/store/workOrderForm";

/** A request until it is sent: the part of a work order that a requester can tell. */
export type WorkRequestFormDraft = Pick<
  WorkOrderFormDraft,
  "title" | "description" | "priority" | "location" | "asset" | "clientAttachments" | "thumbnailLocalId"
>;

const slice = createFormSlice<WorkRequestFormDraft>("workRequestForm", "WorkRequestForm");

export const workRequestForm = slice.reducer;
export const useWorkRequestForm = slice.useForm;
