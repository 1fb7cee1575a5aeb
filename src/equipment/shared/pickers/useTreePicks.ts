import { useState } from "react";
import type { NamedEntity, OnPick } from "#/layouts/props/entities";
import { navigation } from "#/platform/navigation/navigation";
import { useNavigationButtonPress } from "#/ui/navigation/useNavigationButtonPress";
import { MultiListPickerStandardOptions, resolvePickedValues } from "#/ui/pickers/pickedValues";
import { useListedPicks } from "#/ui/pickers/useListedPicks";

interface PickerProps<Row> {
  componentId: string;
  backToComponentId: string;
  pickedValues?: Row[];
  pickedIds?: number[];
  singleOnly?: boolean;
  hasAllOption?: boolean;
  hasNoneOption?: boolean;
  onPick: OnPick<Row>;
  onUpdateParentState?: (picked: Row[]) => void;
}

interface Options<Row> {
  loaded: readonly Row[] | undefined;
  submitButtonId: string;
  /** Makes the rows of "All", "None", and entities that aren't loaded. */
  makeRow: (id: number, name: string) => Row;
  names: { all: string; none: string };
}

/** What is picked. A picker of children that opens on top starts with it, and reports its changes back. */
export function useTreePicks<Row extends NamedEntity>(
  props: PickerProps<Row>,
  { loaded = [], submitButtonId, makeRow, names }: Options<Row>,
) {
  const { componentId, backToComponentId, pickedIds = [], singleOnly = false } = props;
  const [changed, setChanged] = useState<Row[]>();

  const all = makeRow(MultiListPickerStandardOptions.ALL, names.all);
  const none = makeRow(MultiListPickerStandardOptions.NONE, names.none);
  // An entity that no longer exists shows its number, and stays picked until the person removes it.
  const pickedValues = useListedPicks(
    changed ?? props.pickedValues ?? pickedIds.map((id) => makeRow(id, `#${id}`)),
    [all, none, ...loaded],
    pickedIds,
  );

  const submit = (picked: Row[]) => props.onPick(picked, navigation.popTo(backToComponentId));
  useNavigationButtonPress(() => submit(pickedValues), componentId, submitButtonId);

  function onPick(picked: Row[]) {
    if (singleOnly && picked.length > 0) return submit(picked);
    setChanged(picked);
    props.onUpdateParentState?.(picked);
  }

  return {
    pickedValues,
    standardOptions: [...(props.hasAllOption ? [all] : []), ...(props.hasNoneOption ? [none] : [])],
    onPick,
    /** For an entity from outside the list: as if its row were tapped. */
    pickOne: (row: Row) => onPick(resolvePickedValues(pickedValues, row, singleOnly)),
  };
}
