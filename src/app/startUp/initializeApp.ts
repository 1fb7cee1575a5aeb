import { handleInitialRoute } from "#/app/startUp/handleInitialRoute";
import { preloadFirstTab } from "#/app/startUp/preloadFirstTab";
import { preloadGraphQLClient } from "#/app/startUp/preloadGraphQLClient";
import { loadScreens } from "#/app/screens/registerScreens";
import { beginRootChoice } from "#/app/startUp/rootChoice";
import { verifyAndroidRaceCondition } from "#/app/startUp/verifyAndroidRaceCondition";
import { initOkta } from "#/auth/identity/identitySession";
import { disconnectSubscriptions, initGraphQLClient } from "#/data/graphql/client";
import {
  getAuthToken,
  getAuthUser,
  getPreviousTabId,
  getAuthTokenAndUserAndAuthTokenOrganization,
} from "#/data/storage/sessionValues";
import { initLabelProm } from "#/i18n/entityLabels";
import { waitForAllTexts } from "#/i18n/i18n";
import { safeToUseStorage, waitUntilI18nInitialized } from "#/i18n/startUpGates";
import { migrateOfflineData } from "#/offline/files/migrateOfflineData";
import { isAndroid } from "#/platform/device/device";

/** Started while the program loads, long before the session is read. */
const initialTokenRead = getAuthToken();

/** Fetches what the first screen of a signed-in person needs, while the session is still being read. */
async function preload(): Promise<void> {
  // Whoever is signed in has a user record too, and reading it takes less time than reading the token.
  const role = (await getAuthUser())?.organization?.role;
  if (!role) return;
  void preloadGraphQLClient();
  void waitForAllTexts();
  await preloadFirstTab(role, await getPreviousTabId());
}

void preload();

interface Options {
  skipAndroidRaceConditionCheck?: boolean;
  /** After a switch to another server. */
  reinitializeServices?: boolean;
}

/** From nothing to the first root on screen. Each step reports its own failures, so that the last one is reached. */
export const initializeApp = (options: Options = {}): Promise<void> => beginRootChoice(chooseRoot(options));

async function chooseRoot({
  skipAndroidRaceConditionCheck = false,
  reinitializeServices = false,
}: Options): Promise<void> {
  if (reinitializeServices) (await import("#/app/startUp/renewServices")).renewServices();
  await initOkta();
  if (reinitializeServices) {
    await disconnectSubscriptions();
    initGraphQLClient();
  }
  await initLabelProm;

  const [authToken, authUser, workstationToken] = await getAuthTokenAndUserAndAuthTokenOrganization();
  if (isAndroid && !skipAndroidRaceConditionCheck)
    void verifyAndroidRaceCondition(initialTokenRead, authToken);

  safeToUseStorage();
  if (!reinitializeServices) await migrateOfflineData();
  await waitUntilI18nInitialized();
  // The first screen of signed-out people needs only what came with the program.
  const isSignedIn = authToken !== null || workstationToken !== null;
  if (isSignedIn) await Promise.all([waitForAllTexts(), loadScreens(), preloadGraphQLClient()]);
  await handleInitialRoute(authToken, authUser, workstationToken);
}
