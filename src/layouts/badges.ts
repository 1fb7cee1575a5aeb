import { isWorkstationModeActive } from "#/session/workstationMode";
import { makeBottomTabOptions, type TabScreenName } from "#/layouts/tabs";
import { isIOS } from "#/platform/device/device";
import { navigation } from "#/platform/navigation/navigation";
import { Colors } from "#/theme/Colors";

/** 0, an empty text and nothing take the badge away. */
export function setBottomTabBadgeNumber(
  tab: TabScreenName,
  value?: number | string | null,
  color: string = Colors.accent,
): void {
  navigation.mergeOptions(tab, {
    bottomTab: {
      ...makeBottomTabOptions(tab),
      badge: value ? String(value) : "",
      badgeColor: isIOS ? Colors.accent : color,
    },
  });
}

/** What asks for attention behind the More tab. */
const settingsCounts = {
  /** Unread messages of the support chat. */
  Intercom: 0,
  /** What is unread in the person's other organizations. */
  OrgUnreads: 0,
  /** 1 while the tab draws attention to inviting people. */
  InviteEmphasis: 0,
};

export function setSettingsTabBadgeNumber(source: keyof typeof settingsCounts, count: number): void {
  settingsCounts[source] = count;
  const sum = Object.values(settingsCounts).reduce((total, part) => total + part, 0);
  // A shared device shows its own mark there.
  if (!isWorkstationModeActive()) setBottomTabBadgeNumber("screens.settings", sum > 9 ? "9+" : sum);
}
