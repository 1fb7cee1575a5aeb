import type { IRecurrence, IWorkOrder, IWorkOrderPriority } from "#/data/schema.generated";
import type { FormUpdate } from "#/data/store/createFormSlice";
import type { FormTemplateForm } from "#/data/store/formTemplateForm";
import type { PartRowDraft, WorkOrderFormDraft } from "#/data/store/workOrderForm";
import type { SavedFilter } from "#/data/store/workOrderList";
import type { ClientAttachment } from "#/data/upload/ClientAttachment";
import type {
  Assignee,
  PickedAsset,
  PickedLocation,
  PickedPart,
  PickedTag,
  PickedUser,
  PickedVendor,
} from "#/layouts/props/entities";

/** The tabs of the work order's details. */
export enum IDETAILS_TAB_SELECTED {
  DETAILS = 0,
  COMMENTS = 1,
}

/** What a new work order begins with. */
export interface WorkOrderDefaults {
  location?: PickedLocation | null;
  asset?: PickedAsset | null;
  vendor?: PickedVendor;
  tag?: PickedTag;
  form?: FormTemplateForm;
  part?: PickedPart;
  assignees?: Assignee[];
  clientAttachments?: ClientAttachment[];
  thumbnailLocalId?: string | null;
  /** The work order whose fault the new one mends. */
  correctiveActionForId?: number;
  customFieldValues?: Record<string, string>;
}

type Person = Omit<PickedUser, "__typename" | "img">;
type Occurrence = Pick<IWorkOrder, "id" | "title"> & { dueDate?: { date?: string | null } | null };

/** Where a work order comes from, and who touched it. */
interface WorkOrderOrigin extends Pick<
  IWorkOrder,
  "id" | "createdAt" | "updatedAt" | "requestedAt" | "completedAt"
> {
  previous?: Occurrence | null;
  next?: Occurrence | null;
  creator?: Person | null;
  requester?: Person | null;
  completer?: Person | null;
  triggeredBy?: {
    meterReading?: { id: number } | null;
    meterTrigger?: { id: number; meter?: { id: number; name: string } | null } | null;
  } | null;
}

interface OfWorkOrder {
  workOrderId: number;
}

type OfUserInWorkOrder = OfWorkOrder & { user: Omit<PickedUser, "__typename"> };

export interface WorkOrderScreenProps {
  "screens.workorder.create": {
    defaultData?: WorkOrderDefaults;
    /** Receives the created work order, or names the stack that its details are opened on. */
    onDone?: string | ((workOrder: Pick<IWorkOrder, "id" | "title">) => void);
    /** A whole work order that was prepared for this form, such as a copy. */
    draft?: WorkOrderFormDraft;
    /** For what was prepared: it is gone on with where it was begun. */
    formId?: string;
    /** Makes it anew, with what others have changed meanwhile. */
    loadDraft?: () => Promise<WorkOrderFormDraft | undefined>;
  };
  "screens.workorder.edit": OfWorkOrder;
  "screens.workorder.inviteassign": Partial<OfWorkOrder>;
  "screens.workorder.details": OfWorkOrder & { defaultSelectedTab: IDETAILS_TAB_SELECTED };
  "screens.workorder.procedure": OfWorkOrder;
  "screens.workorder.details.parts": OfWorkOrder & { assetId?: number | null };
  "screens.workorder.details.timesummaries": OfWorkOrder;
  "screens.workorder.user.workordertimes": OfUserInWorkOrder;
  "screens.workorder.details.expenditureoverview": OfWorkOrder;
  "screens.workorder.user.expenditures": OfUserInWorkOrder;
  "screens.workorder.sendtovendors": OfWorkOrder & { defaultVendors: number[] };
  "screens.workorder.exportaspdf": OfWorkOrder;
  /** Writes the procedure into the work order's draft of that id. An edit notes through `onChange` what it began with. */
  "screens.workorder.form.create": {
    formId: string;
    form?: FormTemplateForm;
    onChange?: (update: FormUpdate<WorkOrderFormDraft>) => void;
  };
  "screens.workorder.form.edit": OfWorkOrder & { assetId?: number | null; locationId?: number | null };
  "screens.workorder.moreinfo": { workOrder: WorkOrderOrigin };
  "screens.workorder.tags": {
    overdue: boolean;
    priority?: IWorkOrderPriority | null;
    recurrence?: IRecurrence | null;
    customTags: PickedTag[];
  };
  "screens.workorder.part.metadata": {
    pickedParts?: PartRowDraft[];
    /** Its parts are offered first. */
    selectedAssetId?: number | null;
    isRecurringWorkOrder: boolean;
    defaultNoCopyPartOnRecurring?: boolean;
    /** Hears of every change, for a draft; null once the person has gone back without "Done". */
    onChange: (parts: PartRowDraft[] | null) => void;
    onDone: (parts: PartRowDraft[]) => void;
  };
  "screens.workorders.filter": { backToComponentId: string };
  "screens.workorders.filterpicker": {
    values: { id: number; text: string; subText?: string }[];
    pickedIds?: number[];
    /** Receives null where nothing is picked. */
    onPick: (pickedIds: number[] | null, closed: Promise<void>) => void;
  };
  "screens.workOrder.savedFilters.picker": {
    title?: string;
    backButton?: string;
    activeSavedFilters?: SavedFilter;
    /** Receives the one that was chosen. */
    onPick: (picked: SavedFilter[]) => void;
    onClearFilters: () => void;
    /** The filters stay, but no longer come from a saved one. */
    onForget: () => void;
  };
  "screens.exportworkorderlist": object;
}
