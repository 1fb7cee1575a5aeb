import { StyleSheet } from "react-native";
import { logout } from "#/auth/shared/session/logout";
import { useTranslation } from "#/i18n/i18n";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { Touchable } from "#/ui/controls/Touchable";
import { LogoutIcon } from "#/ui/icons/settings";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  /** Names the screen in reports. */
  source: string;
}

/** Signs out on a shared device, so that the next person can use it. */
export function WorkstationSignOutBanner({ source }: Props) {
  const { t } = useTranslation();
  return (
    <Touchable onPress={() => void logout(source)} style={styles.banner}>
      <ThemedText color="textInverted" size="Medium" weight="Medium" lineHeightMultiple={1.5}>
        {t("organization-settings::actions.signOutWorkstationMode")}
      </ThemedText>
      <LogoutIcon size={20} fill={Colors.white} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: baseUnit,
    paddingVertical: 1.5 * baseUnit,
    backgroundColor: Colors.success,
  },
});
