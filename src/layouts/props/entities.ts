export type * from "#/data/pickedEntities";

/** The second argument resolves when the picker has closed. */
export type OnPick<Picked> = (picked: Picked[], closed: Promise<void>) => void;

export interface PickerProps<Picked> {
  pickedValues?: Picked[];
  onPick: OnPick<Picked>;
  /** The back button's title. */
  backButton?: string;
}
