import { StyleSheet, View } from "react-native";
import { useTexts } from "#/i18n/entityLabels";
import { ObjectCount } from "#/i18n/i18n";
import type { Profile } from "#/people/profile/data/Profile";
import { Colors } from "#/theme/Colors";
import { baseUnit, borderWidth } from "#/theme/Dimensions";
import { ThemedText } from "#/ui/text/ThemedText";

export function ProfileFigures({ user: { workOrderCount, doneWorkOrdersCount } }: { user: Profile }) {
  const { t, labels } = useTexts();
  const done =
    workOrderCount && doneWorkOrdersCount && `${Math.floor((100 * doneWorkOrdersCount) / workOrderCount)}%`;
  const figures = [
    { value: workOrderCount, label: t("workOrders::assignedWorkOrders", labels) },
    { value: done, label: t("workOrders::completedWorkOrder", { ...labels, count: ObjectCount.MULTIPLE }) },
  ];
  return (
    <View style={styles.box}>
      {figures.map(({ value, label }, index) => (
        <View key={label} accessible style={[styles.cell, index > 0 && styles.divided]}>
          <ThemedText color="textEmphasis" size="Big" weight="SemiBold">
            {value || "-"}
          </ThemedText>
          <ThemedText color="textSupporting" size="Small" textAlign="center">
            {label}
          </ThemedText>
        </View>
      ))}
    </View>
  );
}

const borderColor = Colors.borderDefault;
const styles = StyleSheet.create({
  box: {
    flexDirection: "row",
    marginTop: 2 * baseUnit,
    borderTopWidth: borderWidth,
    borderBottomWidth: borderWidth,
    borderColor,
    backgroundColor: Colors.backgroundDefault,
  },
  cell: {
    flex: 1,
    alignItems: "center",
    gap: baseUnit / 2,
    paddingVertical: 2 * baseUnit,
    paddingHorizontal: baseUnit,
  },
  divided: { borderLeftWidth: borderWidth, borderColor },
});
