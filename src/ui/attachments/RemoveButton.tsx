import { StyleSheet } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { baseUnit } from "#/theme/Dimensions";
import { Touchable } from "#/ui/controls/Touchable";
import { RemoveButtonIcon } from "#/ui/icons/actions";

interface Props {
  /** What is removed, for screen readers. */
  name?: string | null;
  onPress: () => void;
}

/** A cross over the top right corner of a picture. */
export function RemoveButton({ name, onPress }: Props) {
  const { t } = useTranslation();
  return (
    <Touchable
      aria-label={[t("actions.remove"), name].filter(Boolean).join(" ")}
      hitSlop={10}
      style={styles.button}
      onPress={onPress}
    >
      <RemoveButtonIcon />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { position: "absolute", top: baseUnit, right: baseUnit },
});
