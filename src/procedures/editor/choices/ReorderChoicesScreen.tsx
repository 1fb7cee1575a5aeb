import { useState } from "react";
import { StyleSheet } from "react-native";
import type { PropsOf } from "#/layouts/screens";
import { navigation } from "#/platform/navigation/navigation";
import { moveItem } from "#/procedures/editor/reorder/moveItem";
import { ReorderList } from "#/procedures/editor/reorder/ReorderList";
import { baseUnit } from "#/theme/Dimensions";
import { useNavigationButtonPress } from "#/ui/navigation/useNavigationButtonPress";
import { ThemedText } from "#/ui/text/ThemedText";

type Props = PropsOf<"screens.formtemplate.choices.reorder">;

export function ReorderChoicesScreen({ componentId, items, title, onReorder }: Props) {
  const [rows, setRows] = useState(() => items.map((choice, index) => ({ choice, key: String(index) })));
  useNavigationButtonPress(() => void navigation.pop(componentId), componentId, "ReorderFormChoices");

  function move(from: number, to: number) {
    const moved = moveItem(rows, from, to);
    setRows(moved);
    onReorder(moved.map(({ choice }) => choice));
  }

  return (
    <>
      {!!title && (
        <ThemedText role="heading" color="textDefault" size="Big" numberOfLines={3} style={styles.title}>
          {title}
        </ThemedText>
      )}
      <ReorderList
        rows={rows.map(({ key, choice }, index) => ({ key, label: choice.label || `Option ${index + 1}` }))}
        onMove={move}
      />
    </>
  );
}

const styles = StyleSheet.create({ title: { margin: 2 * baseUnit, marginBottom: 0 } });
