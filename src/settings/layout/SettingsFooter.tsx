import { StyleSheet, View } from "react-native";
import { ContactSupport } from "#/settings/shared/ContactSupport";
import { Version } from "#/settings/layout/Version";
import { baseUnit } from "#/theme/Dimensions";

interface Props {
  showContactSupport?: boolean;
  showVersion?: boolean;
  intercomNotifCount?: number;
}

export const SettingsFooter = ({ showContactSupport, showVersion, intercomNotifCount }: Props) => (
  <View style={styles.footer}>
    {showContactSupport && <ContactSupport notifCount={intercomNotifCount} />}
    {showVersion && <Version />}
  </View>
);

const styles = StyleSheet.create({ footer: { padding: 2 * baseUnit } });
