import type { RefObject } from "react";
import type { FormItem } from "#/data/store/formTemplateForm";
import type { ScreenProps } from "#/layouts/screens";
import type { ScrollView } from "#/ui/containers/ScrollView";

export enum SavingState {
  NONE,
  SAVING,
  ERROR,
}

export interface FormSavingStateEntry {
  savingState: SavingState;
  /** Shown under the section. */
  error?: string;
}

export type SelectedEntityIds = ScreenProps["screens.meter.picker"]["selectedEntityIds"];

/** How a host is told of changes. A section's id is "title", "description" or an item's local id. */
export interface Editing {
  formSavingState: Partial<Record<string, FormSavingStateEntry>>;
  onTitleChange: (title: string) => void;
  onDescriptionChange: (description: string) => void;
  onItemAdd: (item: FormItem) => void;
  onItemChange: (localId: string, changes: Partial<FormItem>) => void;
  onItemRemove: (localId: string) => void;
  /** Gives the items in their new order, and where the moved one is now. */
  onItemMove: (items: FormItem[], to: number) => void;
  /** After the editing of an item's name. */
  onItemBlur?: (text: string, localId: string) => void;
  /** Only for hosts that save section by section. */
  onItemSave?: (sectionId: string) => void;
  onItemCancel?: (localId: string) => void;
  onItemUpload?: (upload: Promise<unknown>) => void;
}

/** What an item may ask of the editor. It stays the same, so that typing draws one item anew, not hundreds. */
export interface ItemActions {
  focus: (localId: string) => void;
  change: (localId: string, changes: Partial<FormItem>) => void;
  endEditing: (item: FormItem) => void;
  save: () => void;
  cancel: (localId: string) => void;
  awaitUpload: (upload: Promise<unknown>) => void;
  askToRemove: (item: FormItem) => void;
  pickMeter: (item: FormItem) => void;
}

export interface ItemProps {
  componentId: string;
  item: FormItem;
  isFocused: boolean;
  /** Shows "Save" and "Cancel": the item was changed, and its host saves item by item. */
  offersSave: boolean;
  insideTemplate: boolean;
  errorText?: string;
  scrollViewRef: RefObject<ScrollView | null>;
  actions: ItemActions;
}
