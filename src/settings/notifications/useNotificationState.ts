import { formatCustomDateField } from "#/i18n/dates";
import { useTranslation } from "#/i18n/i18n";
import { useLocalizationInformation } from "#/i18n/useLocalizationInformation";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { useAtThisMoment } from "#/platform/device/useAtThisMoment";

type NotificationState =
  | { status: "ENABLED"; message?: undefined }
  | { status: "PAUSED"; message: string; pausedUntil: string }
  | { status: "DISABLED"; message: string; canRenable: boolean };

/** Whether this device gets notifications. When a pause ends, the state changes by itself. */
export function useNotificationState(): NotificationState {
  const { t } = useTranslation();
  const session = useAuthUserRole().user?.activeSession;
  const { dateFormatLocale } = useLocalizationInformation().userLocalizationInfo;
  const pausedUntil = session?.notificationsPausedUntil;
  const isPaused = useAtThisMoment((now) => !!pausedUntil && new Date(pausedUntil) > now);

  if (session?.oneSignalDeviceEnabled === false) {
    const message = t("account-settings::notifications.disabled");
    return { status: "DISABLED", message, canRenable: !!session.canEnableNotifications };
  }
  if (!pausedUntil || !isPaused) return { status: "ENABLED" };
  const time = formatCustomDateField(pausedUntil, { dateFormat: dateFormatLocale, isDateTime: true });
  return {
    status: "PAUSED",
    message: t("account-settings::notifications.pausedUntil", { time }),
    pausedUntil,
  };
}
