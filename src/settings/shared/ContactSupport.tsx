import { StyleSheet, View } from "react-native";
import { APP_NAME } from "#/config/constants";
import { useTranslation } from "#/i18n/i18n";
import { SupportChat } from "#/outside/SupportChat";
import { CountBadge } from "#/ui/text/CountBadge";
import { baseUnit } from "#/theme/Dimensions";
import { ThemedText } from "#/ui/text/ThemedText";
import { Touchable } from "#/ui/controls/Touchable";

interface Props {
  /** How many conversations with support are unread. */
  notifCount?: number;
}

export function ContactSupport({ notifCount }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      <ThemedText color="textSupporting" size="Small">
        {t("needHelp")}
      </ThemedText>
      <Touchable style={styles.link} onPress={() => SupportChat.contactSupport()}>
        <ThemedText color="textEmphasis" size="Small">
          {t("actions.contactName", { name: APP_NAME })}
        </ThemedText>
        <CountBadge count={notifCount} hideIfZero />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "center",
    columnGap: baseUnit / 2,
  },
  link: { flexDirection: "row", alignItems: "center", minHeight: 5.5 * baseUnit },
});
