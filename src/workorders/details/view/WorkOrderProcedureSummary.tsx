import { StyleSheet } from "react-native";
import { IWorkOrderStatus } from "#/data/schema.generated";
import { useTexts } from "#/i18n/entityLabels";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { Button } from "#/ui/controls/Button";
import { ChevronIcon } from "#/ui/icons/actions";
import { ThemedText } from "#/ui/text/ThemedText";
import { countCompletedSteps } from "#/workorders/shared/unfilledRows";
import { DetailsSection } from "#/workorders/details/view/DetailsSection";
import type { IWorkOrderDetailsFieldsFragment } from "#/workorders/shared/data/details/WorkOrderDetailsFieldsFragment.generated";

interface Props {
  procedure: IWorkOrderDetailsFieldsFragment;
  status: IWorkOrderStatus;
  onPress: () => void;
}

export function WorkOrderProcedureSummary({ procedure, status, onPress }: Props) {
  const { t, labels } = useTexts();
  const count = countCompletedSteps(procedure.rows);
  const isBegun = count > 0 || status === IWorkOrderStatus.Done;
  return (
    <DetailsSection innerStyle={styles.card}>
      <ThemedText
        role="heading"
        aria-level={2}
        color="textDefault"
        size="Big"
        weight="Medium"
        textAlign="center"
      >
        {procedure.title}
      </ThemedText>
      <ThemedText color="textSupporting" size="Small">
        {t("procedures::countStepCompleted", { count })}
      </ThemedText>
      <Button
        text={t(isBegun ? "procedures::viewProcedure" : "procedures::startProcedure", labels)}
        rightIcon={ChevronIcon}
        isRound
        isFlex={false}
        style={styles.button}
        onPress={onPress}
      />
    </DetailsSection>
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: "center",
    gap: baseUnit,
    padding: 3 * baseUnit,
    borderTopWidth: 4,
    borderTopColor: Colors.accent,
  },
  button: { marginTop: baseUnit },
});
