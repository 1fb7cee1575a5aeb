/*
 * Builds a sideways scrolling row of shortcuts that fits the person's role, permissions and
 * organization. A record first holds an element or a falsy value for each action; the role's order
 * list then picks from it and sorts. How many are left decides how wide each one is, together with
 * the window and the font scale. A press leads on to a status sheet, a pushed screen, the scanner,
 * the notification options or the support chat.
 */
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { getConversationCreate } from "#/layouts/conversations";
import { safely } from "#/outside/safely";
import { SupportChat } from "#/outside/SupportChat";
import { OverviewQuickAction } from "#/overview/figures/OverviewQuickAction";
import type { OpenStatusSheet } from "#/overview/sheets/useStatusSheet";
import { useGoToInvite } from "#/people/shared/invite/useGoToInvite";
import { navigation } from "#/platform/navigation/navigation";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { useOrganizationFlags } from "#/session/organizationFlags";
import { useOrganizationPermissions } from "#/session/organizationPermissions";
import { usePauseNotifications } from "#/settings/shared/usePauseNotifications";
import { useSupportChatCount } from "#/settings/shared/useSupportChatCount";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { ScrollView } from "#/ui/containers/ScrollView";
import { CalendarIcon, QRCodeIcon, UserAddIcon } from "#/ui/icons/actions";
import { CommentIcon } from "#/ui/icons/entities";
import { PauseNotificationsIcon, ResumeNotificationsIcon } from "#/ui/icons/settings";
import { QuestionIcon } from "#/ui/icons/states";

/**
 * These lists decide not just the order but also who gets what: members have no `dueToday`, as it
 * isn't in theirs. Each name must be a key of `actions` below.
 */
const ADMIN_ORDER = ["dueToday", "invite", "pause", "support", "scan", "message"] as const;
const MEMBER_ORDER = ["message", "pause", "support", "scan", "invite"] as const;

/**
 * The scanner's module is imported on a press, so that it needn't load with the overview. The
 * import stands inside the callback, so that a failed load is handled by `safely` just like a
 * failed opening.
 */
const scan = (componentId: string) =>
  safely("OverviewQuickActions::scan", async () =>
    (await import("#/overview/figures/scanCode")).scanCode(componentId),
  );

/** In points, at the system's ordinary font size. */
const ACTION_WIDTH = 80;

/** What doesn't fit into the window is cut in the middle of an action, so that the row shows that it scrolls. */
function getActionWidth(count: number, windowWidth: number, fontScale: number): number {
  // Grows with the system font but doesn't shrink with it: a scale of 1.5 gives 120, one of 0.85
  // still 80.
  const width = ACTION_WIDTH * Math.max(fontScale, 1);
  if (count * width <= windowWidth) return width;
  // The most whole actions that leave room for half of another. Five actions of 80 need 400 in a
  // window of 375: 375 / 80 - 0.5 is 4.19, so four are whole.
  const whole = Math.floor(windowWidth / width - 0.5);
  // Stretches them to fill the window exactly: 375 / 4.5 gives 83.3 each. At least one stays
  // whole, even if a huge font leaves room for less; only then is the result narrower than
  // `width`.
  return windowWidth / (Math.max(whole, 1) + 0.5);
}

interface Props {
  componentId: string;
  dueTodayCount: number;
  /**
   * Turns the due-today action off until its count is known.
   */
  statisticsLoading: boolean;
  onOpenSheet: OpenStatusSheet;
}

export function OverviewQuickActions({ componentId, dueTodayCount, statisticsLoading, onOpenSheet }: Props) {
  const { t } = useTranslation();
  const { isAdmin } = useAuthUserRole();
  const { users, messaging } = useOrganizationPermissions();
  const { barcodeModuleEnabled } = useOrganizationFlags();
  // This function takes options. `OverviewQuickAction` calls it without arguments, so here it runs
  // with none.
  const goToInvite = useGoToInvite(componentId);
  const { notificationsAreEnabled, showPauseNotificationsOptions } = usePauseNotifications();
  const supportCount = useSupportChatCount();
  const { width, fontScale } = useWindowDimensions();

  // A permission or flag that is missing counts as not granted, which leaves a falsy value in
  // place of the element.
  const actions = {
    dueToday: (
      <OverviewQuickAction
        Icon={CalendarIcon}
        label={t("workOrders::dueToday")}
        badgeCount={dueTodayCount}
        disabled={statisticsLoading}
        onPress={() => onOpenSheet("dueToday")}
      />
    ),
    invite: users?.invite && (
      <OverviewQuickAction Icon={UserAddIcon} label={t("actions.invite")} onPress={goToInvite} />
    ),
    pause: (
      <OverviewQuickAction
        Icon={notificationsAreEnabled ? PauseNotificationsIcon : ResumeNotificationsIcon}
        label={t(`account-settings::notifications.${notificationsAreEnabled ? "pause" : "resume"}`)}
        onPress={showPauseNotificationsOptions}
      />
    ),
    support: (
      <OverviewQuickAction
        Icon={QuestionIcon}
        label={t("support")}
        badgeCount={supportCount}
        badgeDanger
        onPress={() => SupportChat.contactSupport()}
      />
    ),
    scan: barcodeModuleEnabled && (
      <OverviewQuickAction
        Icon={QRCodeIcon}
        label={t("qrCode.scanCode")}
        onPress={() => void scan(componentId)}
      />
    ),
    message: messaging?.create && (
      <OverviewQuickAction
        Icon={CommentIcon}
        label={t("actions.message")}
        onPress={() => void navigation.push(componentId, getConversationCreate())}
      />
    ),
  };

  // Hidden actions must go before the width is worked out, else they would take up room. An admin
  // who lacks `invite` and `scan` keeps four of six: 4 * 80 = 320 fits into 375, so they stay 80
  // wide.
  const names = (isAdmin ? ADMIN_ORDER : MEMBER_ORDER).filter((name) => actions[name]);
  const actionWidth = getActionWidth(names.length, width, fontScale);
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      alwaysBounceHorizontal={false}
      style={styles.bar}
      contentContainerStyle={styles.actions}
    >
      {names.map((name) => (
        <View key={name} style={{ width: actionWidth }}>
          {actions[name]}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexGrow: 0,
    borderBottomWidth: 1,
    borderBottomColor: Colors.borderSubtle,
    backgroundColor: Colors.backgroundDefault,
  },
  actions: { paddingBottom: 2 * baseUnit },
});
