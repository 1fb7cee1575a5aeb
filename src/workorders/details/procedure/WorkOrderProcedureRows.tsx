import { memo, startTransition, useEffect, useState } from "react";
import { View } from "react-native";
import { shallowEqual } from "react-redux";
import type { FillRowProps } from "#/procedures/shared/fillRowProps";
import { FormItemFillRow } from "#/procedures/shared/FormItemFillRow";
import { WorkOrderDetailsFooterHeight } from "#/workorders/details/footer/WorkOrderFooter";
import { DelayedValues, useDelayedValue } from "#/workorders/details/procedure/DelayedValues";
import { isRowFilled } from "#/workorders/details/procedure/unfilledRows";
import type { IWorkOrderFormRowFragment } from "#/workorders/shared/details/WorkOrderFormRowFragment.generated";

/** More than fill a tablet. A procedure may have hundreds, and the first ones don't wait for the others. */
const ROWS_AT_ONCE = 15;

interface SharedProps extends Omit<FillRowProps, "formItem"> {
  delayedValues: DelayedValues;
}

interface Props extends SharedProps {
  rows: readonly IWorkOrderFormRowFragment[];
  focusedRowId?: number;
  skippedRows: ReadonlySet<number>;
}

export function WorkOrderProcedureRows({ rows, focusedRowId, skippedRows, ...shared }: Props) {
  const [count, setCount] = useState(ROWS_AT_ONCE);
  useEffect(() => {
    if (count >= rows.length) return undefined;
    const timer = setTimeout(() => startTransition(() => setCount(count + ROWS_AT_ONCE)), 50);
    return () => clearTimeout(timer);
  }, [count, rows.length]);

  return (
    <View>
      {rows.slice(0, count).map((row) => (
        <Row
          key={row.id}
          row={row}
          shared={shared}
          isFocused={row.id === focusedRowId}
          isSkipped={skippedRows.has(row.id)}
        />
      ))}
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
    return (
      <FormItemFillRow
        {...shared}
        {...marks}
        formItem={row}
        value={delayed?.value ?? row.value}
        notes={delayed?.notes ?? row.notes?.text}
        valueAttachments={row.valueAttachments ?? undefined}
        commitState={delayed?.state}
        errorText={delayed?.errorText}
        isFilled={isRowFilled(row)}
        parentScrollViewExtraHeight={WorkOrderDetailsFooterHeight}
      />
    );
  },
  // `shared` is gathered anew at each render, of values that stay.
  (before, now) =>
    shallowEqual({ ...before, shared: null }, { ...now, shared: null }) &&
    shallowEqual(before.shared, now.shared),
);
