import { StyleSheet, View } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { baseUnit } from "#/theme/Dimensions";
import { Button } from "#/ui/controls/Button";
import { ThemedText } from "#/ui/text/ThemedText";

/** For what the service doesn't give this person, such as a link's work order. Neither offline mode nor a new session helps. */
export function NothingFoundView({ onRefetch }: { onRefetch?: () => void }) {
  const { t } = useTranslation();
  return (
    <View style={styles.view}>
      <ThemedText role="alert" color="textDefault" size="Normal" textAlign="center">
        {t("common::nothingFound")}
      </ThemedText>
      {onRefetch && (
        <Button text={t("actions.tryAgain")} btnStyle="lightTheme" isFlex={false} onPress={onRefetch} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  view: {
    flex: 1,
    gap: 2 * baseUnit,
    alignItems: "center",
    justifyContent: "center",
    padding: 2 * baseUnit,
  },
});
