import { StyleSheet, View } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { Touchable } from "#/ui/controls/Touchable";
import { Megaphone } from "#/ui/icons/actions";
import { Forest } from "#/ui/illustrations/Forest";
import { ThemedText } from "#/ui/text/ThemedText";

export function NoDirectMessages({ onCreate }: { onCreate?: () => void }) {
  const { t } = useTranslation();
  if (!onCreate)
    return (
      <View style={styles.column}>
        <Line>{t("conversations::list.emptyListText")}</Line>
      </View>
    );

  return (
    <View style={styles.column}>
      <Forest />
      <View style={styles.echo}>
        <Line>{t("conversations::list.echo")}</Line>
        <Megaphone size={20} fill={Colors.iconDefault} />
      </View>
      <Touchable onPress={onCreate}>
        <Line>{t("conversations::list.emptyListTip")}</Line>
      </Touchable>
    </View>
  );
}

const Line = ({ children }: { children: string }) => (
  <ThemedText color="textSupporting" size="Small" textAlign="center">
    {children}
  </ThemedText>
);

const styles = StyleSheet.create({
  column: { alignItems: "center", gap: 2 * baseUnit, padding: 4 * baseUnit },
  echo: { flexDirection: "row", alignItems: "center", gap: baseUnit },
});
