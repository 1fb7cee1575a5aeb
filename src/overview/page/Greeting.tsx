import { StyleSheet, View } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { ThemedText } from "#/ui/text/ThemedText";

export function Greeting() {
  const { t } = useTranslation();
  const { user, organization } = useAuthUserRole();
  return (
    <View style={styles.greeting}>
      <ThemedText color="textSupporting" size="Medium">
        {user?.firstName ? t("helloName", { name: user.firstName }) : t("hello")}
      </ThemedText>
      <ThemedText color="textDefault" size="VeryBig" weight="SemiBold">
        {organization?.name
          ? t("welcomeToOrganization", { organizationName: organization.name })
          : t("welcome")}
      </ThemedText>
    </View>
  );
}

const styles = StyleSheet.create({
  greeting: { gap: baseUnit / 2, padding: 2 * baseUnit, backgroundColor: Colors.backgroundDefault },
});
