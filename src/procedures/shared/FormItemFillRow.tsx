import { type ReactNode, memo } from "react";
import { StyleSheet, View } from "react-native";
import { IFormRowType } from "#/data/schema.generated";
import { useTranslation } from "#/i18n/i18n";
import { showAlert } from "#/platform/controls/showAlert";
import { useMemoizedCallback } from "#/platform/runtime/useMemoizedCallback";
import { useRowAttachments } from "#/procedures/fill/files/useRowAttachments";
import type { KindRowProps } from "#/procedures/fill/KindRowProps";
import { CheckFillRow } from "#/procedures/fill/kinds/CheckFillRow";
import { ChecklistFillRow } from "#/procedures/fill/kinds/ChecklistFillRow";
import { DateFillRow } from "#/procedures/fill/kinds/DateFillRow";
import { MeterFillRow } from "#/procedures/fill/kinds/MeterFillRow";
import { NumberFillRow } from "#/procedures/fill/kinds/NumberFillRow";
import { FileFillRow } from "#/procedures/fill/kinds/FileFillRow";
import { HeadingRow } from "#/procedures/fill/kinds/HeadingRow";
import { InspectionFillRow } from "#/procedures/fill/kinds/InspectionFillRow";
import { TextFillRow } from "#/procedures/fill/kinds/TextFillRow";
import { UnsupportedRow } from "#/procedures/fill/kinds/UnsupportedRow";
import { RadioFillRow } from "#/procedures/fill/kinds/RadioFillRow";
import type { FillRowChange, FillRowProps } from "#/procedures/shared/fillRowProps";
import { baseUnit } from "#/theme/Dimensions";

const rowsByType: Readonly<Record<IFormRowType, (props: KindRowProps) => ReactNode>> = {
  [IFormRowType.Header]: HeadingRow,
  [IFormRowType.Check]: CheckFillRow,
  [IFormRowType.Text]: TextFillRow,
  [IFormRowType.Number]: NumberFillRow,
  [IFormRowType.NumberAmount]: NumberFillRow,
  [IFormRowType.Meter]: MeterFillRow,
  [IFormRowType.File]: FileFillRow,
  [IFormRowType.FileImg]: FileFillRow,
  [IFormRowType.FileSignature]: FileFillRow,
  [IFormRowType.RadioStandardTest]: InspectionFillRow,
  [IFormRowType.Radio]: RadioFillRow,
  [IFormRowType.RadioYesnona]: RadioFillRow,
  [IFormRowType.Date]: DateFillRow,
  [IFormRowType.Checklist]: ChecklistFillRow,
  [IFormRowType.Unsupported]: UnsupportedRow,
};

/** One field as it is filled in. It never talks to the service: its host decides what a change does. */
export const FormItemFillRow = memo(function FormItemFillRow(props: FillRowProps) {
  const { formItem, value, notes, lastChange, onChange, onCancelUpdate, onFocusRow, onLayout } = props;
  const { id } = formItem;
  const { t } = useTranslation();
  const files = useRowAttachments(props);
  const commit = (change: FillRowChange) => props.onCommitChange?.(formItem, change);

  /** A new answer clears the row's error, so the files that failed are sent again with it. */
  function answer(change: FillRowChange) {
    if (props.errorText) files.sendAgain();
    commit(change);
  }

  /** While the question is open, the app may send it by itself, and a colleague may answer. */
  const sendIfStillFailed = useMemoizedCallback((failure?: string) => {
    if (props.errorText !== failure) return;
    const hadFiles = files.sendAgain();
    if (hadFiles && !lastChange) return;
    // The service takes a checklist choice by choice, never as a whole. What has a fault keeps it.
    if (lastChange?.checklistChange || lastChange?.fault) commit(lastChange);
    else
      commit({
        ...(lastChange?.value !== undefined && { value: value ?? "" }),
        ...(lastChange?.notes !== undefined && { notes: notes ?? "" }),
      });
  });

  function giveUp() {
    files.discardUnconfirmed();
    onCancelUpdate?.(id);
  }

  const offerRetry = () =>
    showAlert(
      t("tryUpdatingAgain"),
      // A colleague may have answered: the next try goes over that.
      props.errorText,
      [
        { text: t("actions.cancel"), style: "cancel" },
        { text: t("offline-syncing::dropTheChanges"), style: "destructive", onPress: giveUp },
        { text: t("actions.tryAgain"), onPress: () => sendIfStillFailed(props.errorText) },
      ],
      { canBeLeft: true },
    );

  const KindRow = rowsByType[formItem.type] ?? UnsupportedRow;
  return (
    <View style={[styles.row, props.containerStyle]} onLayout={onLayout && ((event) => onLayout(event, id))}>
      <KindRow
        // A field for another meter is another one: what was typed is the first one's reading.
        key={formItem.meter?.id}
        {...props}
        files={files}
        onEdit={(change) => onChange?.(id, change)}
        onCommit={answer}
        onFocus={() => onFocusRow?.(id)}
        onRetry={offerRetry}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  row: { paddingHorizontal: 1.5 * baseUnit, paddingVertical: baseUnit },
});
