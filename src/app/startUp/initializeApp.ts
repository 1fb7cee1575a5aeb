import { handleInitialRoute } from "#/app/startUp/handleInitialRoute";
import { screens } from "#/app/screens/screens";
import { verifyAndroidRaceCondition } from "#/app/startUp/verifyAndroidRaceCondition";
import { initOkta } from "#/auth/identity/identitySession";
import { initImgix } from "#/config/imageUrls";
import { disconnectSubscriptions, initGraphQLClient } from "#/data/graphql/client";
import { getAuthToken, getAuthTokenAndUserAndAuthTokenOrganization } from "#/data/storage/sessionValues";
import { initUploadFile } from "#/data/upload/uploader";
import { initLabelProm } from "#/i18n/entityLabels";
import { waitForAllTexts } from "#/i18n/i18n";
import { safeToUseStorage, waitUntilI18nInitialized } from "#/i18n/startUpGates";
import { migrateOfflineData } from "#/offline/shared/migrateOfflineData";
import { Analytics } from "#/outside/Analytics";
import { initOneSignal } from "#/outside/PushNotifications";
import { isAndroid } from "#/platform/device";

/** Started while the program loads, long before the session is read. */
const initialTokenRead = getAuthToken();

// Meanwhile comes what the first screen will need. A failure shows where it is needed.
void initialTokenRead
  .then((token) =>
    token
      ? Promise.all([waitForAllTexts(), screens["screens.overview"].preload()])
      : screens["auth.carousel"].preload(),
  )
  .catch(() => {});

interface Options {
  skipAndroidRaceConditionCheck?: boolean;
  /** After a switch to another server: everything that holds an address reads it anew. */
  reinitializeServices?: boolean;
}

/** From nothing to the first root on screen. Each step reports its own failures, so that the last one is reached. */
export async function initializeApp({
  skipAndroidRaceConditionCheck = false,
  reinitializeServices = false,
}: Options = {}): Promise<void> {
  if (reinitializeServices) {
    void initOneSignal();
    Analytics.initAnalytics();
    initImgix();
    initUploadFile();
  }
  await initOkta();
  if (reinitializeServices) {
    await disconnectSubscriptions();
    initGraphQLClient();
  }
  await initLabelProm;

  const [authToken = null, authUser = null, workstationToken = null] =
    (await getAuthTokenAndUserAndAuthTokenOrganization()) ?? [];
  if (isAndroid && !skipAndroidRaceConditionCheck)
    void verifyAndroidRaceCondition(initialTokenRead, authToken);

  safeToUseStorage();
  if (!reinitializeServices) await migrateOfflineData();
  await waitUntilI18nInitialized();
  // Signed-out people read the texts that came with the program; the others follow them.
  const isSignedIn = authToken !== null || workstationToken !== null;
  if (isSignedIn) await waitForAllTexts();
  await handleInitialRoute(authToken, authUser, workstationToken);
  if (!isSignedIn) void waitForAllTexts();
}
