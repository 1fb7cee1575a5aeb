import { equal } from "@wry/equality";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import DragList, { type DragListRenderItemInfo } from "react-native-draglist";
import { useTranslation } from "#/i18n/i18n";
import { followsTouches } from "#/platform/controls/touchStyles";
import { triggerHaptic } from "#/platform/device/haptics";
import { DragHandleIcon } from "#/procedures/editor/icons";
import { fieldStyles } from "#/procedures/fields/fieldStyles";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { Touchable } from "#/ui/controls/Touchable";
import { ThemedText } from "#/ui/text/ThemedText";

interface Row {
  key: string;
  label: string;
  isHeading?: boolean;
  /** It can't be dragged. */
  isFixed?: boolean;
}

interface Props {
  rows: Row[];
  onMove: (from: number, to: number) => void;
}

export function ReorderList({ rows, onMove }: Props) {
  // Another array ends a drag. Answers from the service make one all the time, mostly with the same rows.
  const [shown, setShown] = useState(rows);
  if (!equal(shown, rows)) setShown(rows);
  return (
    <DragList
      data={shown}
      keyExtractor={({ key }) => key}
      renderItem={(row) => <DraggedRow {...row} />}
      containerStyle={styles.list}
      contentContainerStyle={styles.content}
      // It brings a list of its own: see the kit's `ScrollView`.
      keyboardShouldPersistTaps="handled"
      onReordered={onMove}
    />
  );
}

function DraggedRow({ item, index, isActive, onDragStart, onDragEnd }: DragListRenderItemInfo<Row>) {
  const { t } = useTranslation();

  function lift() {
    triggerHaptic("impactMedium");
    onDragStart();
  }

  return (
    <Touchable
      // A new field has no name yet.
      aria-label={item.label.trim() || `${t("procedures-form::actions.reorder")} ${index + 1}`}
      disabled={item.isFixed}
      activeOpacity={1}
      delayLongPress={30}
      style={styles.place}
      onLongPress={lift}
      // A browser ends the press before the list has taken the gesture over, and no drag would begin.
      onPressOut={() => setTimeout(onDragEnd)}
    >
      <View
        style={[
          fieldStyles.line,
          styles.row,
          item.isHeading && styles.heading,
          item.isFixed && fieldStyles.faded,
          isActive && styles.lifted,
        ]}
      >
        <View style={[styles.handle, followsTouches]}>
          <DragHandleIcon fill={Colors.iconDefault} />
        </View>
        <ThemedText
          color="textDefault"
          size="Normal"
          weight={item.isHeading ? "SemiBold" : "Normal"}
          numberOfLines={1}
          selectable={false}
          style={fieldStyles.lineText}
        >
          {item.label}
        </ThemedText>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { paddingVertical: baseUnit },
  place: { paddingHorizontal: 2 * baseUnit, paddingVertical: baseUnit / 2 },
  row: { gap: 0, paddingLeft: 0, backgroundColor: Colors.backgroundDefault },
  handle: { alignSelf: "stretch", justifyContent: "center", paddingHorizontal: 2 * baseUnit },
  heading: { backgroundColor: Colors.accentTint },
  lifted: { borderColor: Colors.accent, transform: [{ scale: 1.05 }] },
});
