import { waitForRoot } from "#/app/startUp/rootChoice";
import { isLinkRecord } from "#/layouts/routing/LinkRecord";
import { routeInApp } from "#/layouts/routing/routeInApp";
import { updateRequiredMessage } from "#/layouts/routing/updateRequiredMessage";
import { describeLink } from "#/outside/describeLink";
import { logger } from "#/outside/logger";
import { clearPushNotifications, PushNotifications } from "#/outside/PushNotifications";
import { showAlert } from "#/platform/controls/showAlert";

/** Goes where an opened notification leads. */
export function followNotification(data?: object): void {
  void clearPushNotifications();
  if (!data) return;
  if (isLinkRecord(data)) {
    routeInApp(data);
    return;
  }
  const { type, ...ids } = describeLink(data);
  if (!type) return;
  showAlert("Not Supported", updateRequiredMessage("screen"));
  logger.error(`Couldn't resolve notification type ${String(type)}`, ids);
}

export function subscribeToPushNotifications(): void {
  void PushNotifications.onOpened((data) => void waitForRoot().then(() => followNotification(data)));
  void clearPushNotifications();
}
