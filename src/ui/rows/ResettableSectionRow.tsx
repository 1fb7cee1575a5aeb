import { StyleSheet } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { Touchable } from "#/ui/controls/Touchable";
import { RemoveCircleIcon } from "#/ui/icons/actions";
import { SectionRow, type SectionRowProps } from "#/ui/rows/SectionRow";

interface Props extends SectionRowProps {
  hasValue: boolean;
  onReset?: () => void;
}

/** A row whose value can be cleared. */
export function ResettableSectionRow({ hasValue, onReset, ...row }: Props) {
  const { t } = useTranslation();
  return (
    <SectionRow
      {...row}
      contentAccent={hasValue}
      sideAction={
        hasValue &&
        onReset && (
          <Touchable
            onPress={onReset}
            aria-label={`${t("common::actions.clear")} ${typeof row.label === "string" ? row.label : ""}`.trim()}
            hitSlop={12}
            hasNeighbours
            style={styles.reset}
          >
            <RemoveCircleIcon fill={Colors.mediumGray} />
          </Touchable>
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  // To the screen's edge, but not over the value: a tap on its end would clear it.
  reset: { paddingLeft: baseUnit, paddingRight: 2 * baseUnit, marginRight: -baseUnit },
});
