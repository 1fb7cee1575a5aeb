import type { RefObject } from "react";
import type { LayoutChangeEvent, StyleProp, TextStyle, ViewStyle } from "react-native";
import type { IAttachmentFragment } from "#/data/fragments/AttachmentFragment.generated";
import type { ITokenizedTextFragment } from "#/data/fragments/TokenizedTextFragment.generated";
import { IChecklistOperation, IFormRowAttachmentOperation } from "#/data/schema.generated";
import type { ClientAttachment } from "#/data/upload/ClientAttachment";
import type { LocalFile } from "#/data/upload/LocalFile";
import type { UploadResult } from "#/data/upload/UploadResult";
import type { IMeterSummaryFragmentWithLastReadingFragment } from "#/meters/shared/MeterSummaryFragmentWithLastReading.generated";
import type { SavedRow } from "#/procedures/shared/formItems";
import type { HeldFiles } from "#/procedures/shared/HeldFiles";
import type { ScrollView } from "#/ui/containers/ScrollView";

/** A row of a work order's procedure, or of a template, which has no answers. */
interface FillableRow extends Omit<SavedRow, "meter"> {
  meter?: IMeterSummaryFragmentWithLastReadingFragment | null;
  canPickFiles?: boolean;
  valueAttachments?: readonly IAttachmentFragment[];
  notes?: ITokenizedTextFragment | null;
  filler?: { firstName: string; lastName?: string | null } | null;
  filledAt?: string | null;
}

export interface FillRowChange {
  value?: string;
  notes?: string;
  /** The value that was shown when the person opened a list or calendar to choose another one. */
  before?: string;
  /** Why `value` can't be saved. It is then what was typed, and waits in its field. */
  fault?: string;
  /** Its field has closed under the person's fingers: half a number would pass for a reading. */
  isBrokenOff?: boolean;
  /** The one choice that was tapped; `value` is then the whole new list. */
  checklistChange?: { checkValue: string; operation: IChecklistOperation };
}

export interface AttachmentOperation {
  attachment: Partial<UploadResult>;
  operation: IFormRowAttachmentOperation;
  /** Of removals only. */
  attachmentId?: number;
}

/** The row is drawn again when any of these changes: the callbacks should keep their identity. */
export interface FillRowProps {
  componentId: string;
  formItem: FillableRow;
  /** What was typed or is being saved, else what is stored. */
  value?: string | null;
  notes?: string | null;
  valueAttachments?: readonly IAttachmentFragment[];
  isFocused?: boolean;
  isReadOnly?: boolean;
  isFilled?: boolean;
  isSkipped?: boolean;
  commitState?: "SAVING" | "SAVED" | "ERRORED";
  /** After a failed change, also of the files. The row offers to send it again. */
  errorText?: string;
  /** The change that has failed. Absent if only files have. */
  lastChange?: FillRowChange;
  /** Keep the row's files, and those removed from it, also while it is off the screen. */
  heldFiles?: HeldFiles;
  removedFiles?: HeldFiles;
  insideTemplate?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  parentScrollViewRef?: RefObject<ScrollView | null>;
  /** The height of what covers the bottom of the scroll view. */
  parentScrollViewExtraHeight?: number;
  /** At each keystroke. */
  onChange?: (rowId: number, change: FillRowChange) => void;
  /** Given the row as it was answered: others may have made another kind of it meanwhile. */
  onCommitChange?: (row: FillableRow, change: FillRowChange) => void;
  onCancelUpdate?: (rowId: number) => void;
  onAttachmentsUpdate?: (rowId: number, operations: AttachmentOperation[]) => void;
  /** Puts picked files where the system doesn't delete them: they may wait long for a connection. */
  keepFiles?: (picked: ClientAttachment[], onKept: (kept: ClientAttachment[]) => void) => Promise<void>;
  /** Given in offline mode only: keeps the file on the device, and yields nothing where that fails. */
  onUploadAttachmentOffline?: (file: LocalFile) => Promise<UploadResult | null | undefined>;
  /** The person is picking files. The row must stay on the screen from now on: its uploads end with it. */
  onHandleFiles?: (rowId: number) => void;
  onFocusRow?: (rowId: number) => void;
  onLayout?: (event: LayoutChangeEvent, rowId: number) => void;
  /** Given while there is a next unfilled row. */
  onScrollToNextUnfilledRow?: () => void;
}
