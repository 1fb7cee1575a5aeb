import { memo, useEffect, useRef, useState } from "react";
import { View } from "react-native";
import { shallowEqual } from "react-redux";
import { keepMessageFiles } from "#/offline/shared/keepMessageFiles";
import type { FillRowProps } from "#/procedures/shared/fillRowProps";
import { FormItemFillRow } from "#/procedures/shared/FormItemFillRow";
import { hideKeyboard } from "#/platform/controls/keyboard";
import { useMemoizedCallback } from "#/platform/runtime/useMemoizedCallback";
import { WorkOrderDetailsFooterHeight } from "#/workorders/details/footer/WorkOrderFooter";
import { DelayedValues, getShownTexts, useDelayedValue } from "#/workorders/details/procedure/DelayedValues";
import { toSlots } from "#/workorders/details/procedure/rowWindow";
import { isRowFilled } from "#/workorders/shared/unfilledRows";
import type { RowWindow } from "#/workorders/details/procedure/useRowWindow";
import type { IWorkOrderFormRowFragment } from "#/workorders/shared/data/details/WorkOrderFormRowFragment.generated";

interface SharedProps extends Omit<FillRowProps, "formItem"> {
  delayedValues: DelayedValues;
}

interface Props extends SharedProps {
  rows: readonly IWorkOrderFormRowFragment[];
  rowWindow: RowWindow;
  hasJustGrown: (rowId: number) => boolean;
  focusedRowId?: number;
  skippedRows: ReadonlySet<number>;
}

export function WorkOrderProcedureRows({
  rows,
  rowWindow,
  hasJustGrown,
  focusedRowId,
  skippedRows,
  ...shared
}: Props) {
  const [rowsWithFiles, setRowsWithFiles] = useState<ReadonlySet<number>>(
    () => new Set(shared.delayedValues.files.rows.map(([rowId]) => rowId)),
  );
  const onHandleFiles = useMemoizedCallback((rowId: number) =>
    setRowsWithFiles((old) => (old.has(rowId) ? old : new Set(old).add(rowId))),
  );

  // Only rows near the screen are drawn, and those that would lose something: the keyboard, an upload, or a change that
  // is to be sent again. Delayed values needn't be watched here, as only a row that is drawn gets one.
  const slots = toSlots(
    rows,
    rowWindow.heights,
    ({ id }, place) =>
      (place >= rowWindow.first && place <= rowWindow.last) ||
      id === focusedRowId ||
      rowsWithFiles.has(id) ||
      !!shared.delayedValues.get(id),
  );

  // All that the person has answered, not only the last: in haste, they answer the next row while this one still grows.
  const ownRows = useRef(new Set<number | undefined>());
  useEffect(() => void ownRows.current.add(focusedRowId), [focusedRowId]);

  // A finger that is on its way when a step above grows was meant for another one. What the person's own answer moves has
  // moved before they aim, unless it fails later.
  const isPushed = (row: IWorkOrderFormRowFragment) =>
    rows
      .slice(0, rows.indexOf(row))
      .some(
        ({ id }) =>
          hasJustGrown(id) && (!ownRows.current.has(id) || !!shared.delayedValues.get(id)?.errorText),
      );

  return (
    <View>
      {slots.map((slot) =>
        "gap" in slot ? (
          <View key={`gap-${slot.firstId}`} style={{ height: slot.gap }} />
        ) : (
          <View
            key={slot.row.id}
            onStartShouldSetResponderCapture={() => isPushed(slot.row)}
            // What is typed next would go on in the former field.
            onResponderGrant={hideKeyboard}
            // Browsers click all the same.
            onResponderRelease={(event) => event.preventDefault()}
          >
            <Row
              row={slot.row}
              shared={{ ...shared, onHandleFiles }}
              isFocused={slot.row.id === focusedRowId}
              isSkipped={skippedRows.has(slot.row.id)}
            />
          </View>
        ),
      )}
    </View>
  );
}

interface RowProps {
  row: IWorkOrderFormRowFragment;
  shared: SharedProps;
  isFocused: boolean;
  isSkipped: boolean;
}

const Row = memo(
  function ProcedureRow({ row, shared: { delayedValues, ...shared }, ...marks }: RowProps) {
    const delayed = useDelayedValue(delayedValues, row.id);
    const { value, notes } = getShownTexts(delayed);
    return (
      <FormItemFillRow
        {...shared}
        {...marks}
        formItem={row}
        value={value ?? row.value}
        notes={notes ?? row.notes?.text}
        valueAttachments={row.valueAttachments}
        commitState={delayed?.state}
        errorText={delayed?.errorText}
        lastChange={delayed?.change}
        heldFiles={delayedValues.files}
        removedFiles={delayedValues.removedFiles}
        keepFiles={keepMessageFiles}
        isFilled={isRowFilled(row)}
        parentScrollViewExtraHeight={WorkOrderDetailsFooterHeight}
      />
    );
  },
  // `shared` is a new object at each render, but what it holds stays the same.
  (before, now) =>
    shallowEqual({ ...before, shared: null }, { ...now, shared: null }) &&
    shallowEqual(before.shared, now.shared),
);
