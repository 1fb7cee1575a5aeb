import { StyleSheet, View } from "react-native";
import { useIsOffline } from "#/data/store/offlineSettings";
import { useSettingsConnector } from "#/data/store/settings";
import { useTranslation } from "#/i18n/i18n";
import { getOrganizationSwitcherSheet } from "#/layouts/organization";
import { getProfileSettings } from "#/layouts/people";
import { isAndroid } from "#/platform/device/device";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentProps } from "#/platform/navigation/types";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { UserAvatar } from "#/ui/avatars/UserAvatar";
import { Touchable } from "#/ui/controls/Touchable";
import { UnionIcon } from "#/ui/icons/settings";
import { ThemedText } from "#/ui/text/ThemedText";

/** The title of the More and Overview tabs. `componentId` is that of the tab's first screen. */
export function SettingsTopBar({ componentId }: ComponentProps) {
  const { t } = useTranslation();
  const { user, organization, organizations } = useAuthUserRole();
  const isOffline = useIsOffline();
  const { otherOrgsUnreadCount } = useSettingsConnector().settings;
  if (!organization?.name)
    return (
      <View style={styles.bar}>
        <Title text={t("more")} />
      </View>
    );

  const canSwitch = !isOffline && (organizations?.length ?? 0) > 1;
  return (
    <View style={styles.bar}>
      <Touchable
        style={styles.organization}
        onPress={canSwitch ? () => void navigation.showModal(getOrganizationSwitcherSheet()) : undefined}
      >
        <View style={styles.name}>
          <Title
            text={canSwitch ? t("organization-settings::actions.switchOrganization") : organization.name}
          />
          {!isOffline && otherOrgsUnreadCount !== 0 && <View style={styles.dot} />}
        </View>
        {canSwitch && <UnionIcon width={10} height={14} fill={markColor} />}
      </Touchable>
      <Touchable
        style={styles.account}
        onPress={() => user && void navigation.push(componentId, getProfileSettings(user.id))}
      >
        <UserAvatar src={user?.img} size={24} />
        <ThemedText color={textColor} size="Tiny" numberOfLines={1} allowFontScaling={false}>
          {t("titles.account")}
        </ThemedText>
      </Touchable>
    </View>
  );
}

const Title = ({ text }: { text: string }) => (
  <ThemedText
    color={textColor}
    size="Normal"
    weight="SemiBold"
    textAlign="center"
    numberOfLines={2}
    maxFontSizeMultiplier={1.1}
  >
    {text}
  </ThemedText>
);

const textColor = isAndroid ? "textInverted" : "textDefault";
const markColor = isAndroid ? Colors.white : Colors.accent;
const ACCOUNT_WIDTH = 7 * baseUnit;

const styles = StyleSheet.create({
  bar: { flexDirection: "row", alignItems: "center", justifyContent: "center", height: 6 * baseUnit },
  organization: {
    flex: 1,
    flexDirection: "row",
    alignSelf: "stretch",
    alignItems: "center",
    justifyContent: "center",
    gap: 1.5 * baseUnit,
    marginLeft: ACCOUNT_WIDTH,
  },
  name: { flexShrink: 1 },
  dot: {
    position: "absolute",
    top: -4,
    right: -8,
    width: 10,
    height: 10,
    borderRadius: 5,
    borderWidth: 1,
    borderColor: isAndroid ? Colors.accent : Colors.white,
    backgroundColor: markColor,
  },
  account: { width: ACCOUNT_WIDTH, alignSelf: "stretch", alignItems: "center", justifyContent: "center" },
});
