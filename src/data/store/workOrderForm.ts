import type {
  Assignee,
  PickedAsset,
  PickedLocation,
  PickedPart,
  PickedTag,
  PickedVendor,
} from "#/data/pickedEntities";
import type { IRecurrenceType, IWorkOrderPriority, IWorkOrderStatus } from "#/data/schema.generated";
import { createFormSlice } from "#/data/store/createFormSlice";
import type { FormTemplateForm } from "#/data/store/formTemplateForm";
import type { ClientAttachment } from "#/data/upload/ClientAttachment";

export interface RecurrenceDraft {
  type: IRecurrenceType;
  /** Weeks, months or years; seconds for the periodic type. */
  interval?: number | null;
  /** Weekdays from 0 (Sunday), or one day of the month. */
  precision?: number[] | null;
}

export interface PartRowDraft {
  /** Of a stored one: other clients may have booked a part twice. */
  id?: number;
  part: PickedPart;
  /** As typed. */
  quantityUsed: string;
  /** The part isn't carried over to the next occurrence. */
  noCopyOnRecurring?: boolean;
}

/** With an id only once it is stored on a work order. */
export type AttachedProcedure = FormTemplateForm & { id?: number };

/** A work order until it is sent. Where a field is absent the form shows its default; null is "emptied". */
export interface WorkOrderFormDraft {
  title?: string;
  description?: string;
  status?: IWorkOrderStatus;
  priority?: IWorkOrderPriority;
  location?: PickedLocation | null;
  asset?: PickedAsset | null;
  dueDate?: { date: string | null; isFullDay: boolean } | null;
  /** -1 for no start date. */
  startHoursFromDueDate?: number | null;
  recurrence?: RecurrenceDraft | null;
  assignees?: Assignee[] | null;
  requester?: { id: number; firstName: string; lastName?: string | null; img?: string | null } | null;
  selectedTags?: PickedTag[] | null;
  vendors?: PickedVendor[] | null;
  parts?: PartRowDraft[] | null;
  clientAttachments?: ClientAttachment[];
  thumbnailLocalId?: string | null;
  /** By the id of the field. */
  customFieldValues?: Record<string, string>;
  inputForm?: AttachedProcedure | null;
  saveFormAsTemplate?: boolean;
  /** While the procedure's editor lies over the form. */
  isComposing?: boolean;
  workRequestId?: number;
  correctiveActionForId?: number;
}

/** Of the work order that a request becomes. */
export const getApprovalFormId = (workRequestId: number): string => `request-${workRequestId}`;

export const workOrderForm = createFormSlice<WorkOrderFormDraft>("workOrderForm", "WorkOrderForm");

export const useWorkOrderForm = workOrderForm.useForm;
