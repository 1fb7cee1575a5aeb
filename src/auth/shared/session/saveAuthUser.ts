import { onceForEachUser } from "#/auth/shared/session/onceForEachUser";
import { setAuthUser } from "#/data/storage/sessionValues";
import { ensureLanguage } from "#/i18n/i18n";
import { needsNewRootHandler, setLoaderRoot } from "#/layouts/roots";
import { AdConversation } from "#/outside/AdConversation";
import { Analytics } from "#/outside/Analytics";
import { logger } from "#/outside/logger";
import { PushNotifications } from "#/outside/PushNotifications";
import { SupportChat } from "#/outside/SupportChat";

/** Stores the signed-in user for the next start, and tells the outside services who it is. */
export const saveAuthUser = onceForEachUser((authUser) => {
  void setAuthUser(authUser);

  logger.setUser(authUser);
  void SupportChat.setUser(authUser);
  void PushNotifications.setUser(authUser);
  Analytics.setUser(authUser);
  void AdConversation.setUser(authUser);

  const role = authUser.organization?.role;
  if (role && needsNewRootHandler(role)) void setLoaderRoot();
  const locale = authUser.user.properties?.localizationInformation?.locale;
  if (locale) void ensureLanguage(locale);
});
