import { StyleSheet, View } from "react-native";
import { versionString } from "#/config/appVersion";
import { useTranslation } from "#/i18n/i18n";
import { ContactSupport } from "#/settings/shared/ContactSupport";
import { baseUnit } from "#/theme/Dimensions";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  showContactSupport?: boolean;
  showVersion?: boolean;
  intercomNotifCount?: number;
}

export function SettingsFooter({ showContactSupport, showVersion, intercomNotifCount }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.footer}>
      {showContactSupport && <ContactSupport notifCount={intercomNotifCount} />}
      {showVersion && (
        <ThemedText color="textSupporting" size="Smaller" textAlign="center">
          {t("account-settings::version", { version: versionString })}
        </ThemedText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ footer: { padding: 2 * baseUnit } });
