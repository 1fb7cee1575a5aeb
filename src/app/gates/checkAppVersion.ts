import { numericalBuildNumber, version } from "#/config/appVersion";
import { env } from "#/config/environment";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { jsonFetch } from "#/data/rest/jsonFetch";
import {
  getVersionInformation,
  setVersionInformation,
  type VersionInformation,
} from "#/data/storage/appValues";
import { goToAppStorePage, storeName } from "#/app/gates/storePage";
import { setDeactivatedRoot } from "#/layouts/roots";
import { Analytics } from "#/outside/Analytics";
import { showAlert } from "#/platform/controls/showAlert";

const WEEK = 7 * 24 * 60 * 60 * 1000;

/** Build numbers: what is lower is no longer supported, very old, or old. */
interface VersionsDocument {
  deactivatedBeforeBuild?: number;
  deprecatedBeforeBuild?: number;
  oldBeforeBuild?: number;
}

interface Reminder {
  /** Before events' names: "Metadata::oldVersion.showMessage". */
  topic: string;
  text: string;
  /** At most once in so many milliseconds for each build. */
  interval: number;
  build: "lastDeprecationNoticeBuildNumber" | "lastOldNoticeBuildNumber";
  timestamp: "lastDeprecationNoticeTimestamp" | "lastOldNoticeTimestamp";
}

const deprecated: Reminder = {
  topic: "deprecatedVersion",
  text:
    "It seems you are using a very old version of the application and there have been many new updates since. " +
    "(with new features, improvements and bug fixes)\n\n" +
    `It is highly recommended you update now as this version (${version}) will likely no longer be supported very soon.`,
  interval: WEEK,
  build: "lastDeprecationNoticeBuildNumber",
  timestamp: "lastDeprecationNoticeTimestamp",
};

const old: Reminder = {
  topic: "oldVersion",
  text:
    "It seems you are using an old version of the application and there have been a few updates since.\n\n" +
    "It is recommended you update as soon as you can to benefit from all of the new features, improvements and bug fixes!",
  interval: 4 * WEEK,
  build: "lastOldNoticeBuildNumber",
  timestamp: "lastOldNoticeTimestamp",
};

/** Nothing where the document can't be had: that locks nobody out. */
async function requestVersionData(): Promise<VersionsDocument> {
  try {
    return await jsonFetch<VersionsDocument>(env.versionsDocument, {
      headers: { "Cache-Control": "max-age=86400" },
    });
  } catch (error) {
    logErrorAndGetMessage(error, {
      from: "requestVersionData",
      VERSION_VALIDATION_URL: env.versionsDocument,
    });
    return {};
  }
}

/** Builds without a number come from developers. */
const isBuildBelow = (limit: number | undefined): boolean =>
  !!limit && numericalBuildNumber !== 0 && numericalBuildNumber < limit;

function wasShown(information: VersionInformation, { build, timestamp, interval }: Reminder): boolean {
  const last = information[timestamp];
  return information[build] === numericalBuildNumber && !!last && last > Date.now() - interval;
}

function remind(information: VersionInformation, { topic, text, build, timestamp }: Reminder): void {
  Analytics.trackEvent(`Metadata::${topic}.showMessage`);
  void setVersionInformation({
    ...information,
    [build]: numericalBuildNumber,
    [timestamp]: Date.now(),
  });
  showAlert("Update Now!", text, [
    { text: "Remind Me Later", style: "cancel" },
    {
      text: `Go To ${storeName}`,
      onPress() {
        Analytics.trackEvent(`Metadata::${topic}.goToStorePage`);
        void goToAppStorePage();
      },
    },
  ]);
}

/** Locks out builds that the service no longer supports, and asks for an update of those that are getting old. */
export async function checkAppVersion({ isInMaintenanceMode }: { isInMaintenanceMode: boolean }) {
  const [information, document] = await Promise.all([getVersionInformation(), requestVersionData()]);
  if (isBuildBelow(document.deactivatedBeforeBuild)) {
    await setDeactivatedRoot();
    return;
  }
  if (isInMaintenanceMode) return;

  const isDeprecated = isBuildBelow(document.deprecatedBeforeBuild);
  if (!isDeprecated && !isBuildBelow(document.oldBeforeBuild)) return;
  const reminder = isDeprecated ? deprecated : old;
  if (!wasShown(information, reminder)) remind(information, reminder);
}
