import { StyleSheet, View } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { Touchable } from "#/ui/controls/Touchable";
import { ThemedText } from "#/ui/text/ThemedText";

/** Says that what the person sees is sample content. */
export function DemoModeBanner({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <View style={styles.banner}>
      <ThemedText color="textInverted" size="Smaller" style={styles.title}>
        ✨ {t("onboarding::onboardingDemoMode.title")}
      </ThemedText>
      <Touchable style={styles.link} onPress={onPress}>
        <ThemedText color="textInverted" size="Smaller" weight="SemiBold">
          {t("actions.learnMore")}
        </ThemedText>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: "row",
    alignItems: "center",
    paddingLeft: 2 * baseUnit,
    borderBottomLeftRadius: 1.5 * baseUnit,
    borderBottomRightRadius: 1.5 * baseUnit,
    backgroundColor: Colors.accent,
  },
  title: { flex: 1, paddingVertical: baseUnit },
  link: { minHeight: 5.5 * baseUnit, justifyContent: "center", paddingHorizontal: 2 * baseUnit },
});
