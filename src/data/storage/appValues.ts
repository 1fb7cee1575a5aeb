import { buildNumber } from "#/config/appVersion";
import type { IInviteLinkType } from "#/data/schema.generated";
import { getBackend } from "#/data/storage/backend";
import { storedJson } from "#/data/storage/storedJson";

/** An invitation that was followed and waits for its person to sign in. */
export type InviteLinkData =
  | {
      type: IInviteLinkType.OrganizationInviteLink;
      token: string;
      creatorName: string;
      orgName: string;
      orgLogo: string;
    }
  | {
      type: IInviteLinkType.WorkOrderInviteLink;
      token: string;
      orgId: string;
      orgName: string;
      workOrderSnapshotUuid: string;
    };

/** What the rating prompt remembers. Times in milliseconds since 1970. */
export interface ReviewInformation {
  appOpenCount: number;
  firstOpen: number;
  lastAppOpen: number;
  /** The value of `appOpenCount` when the person agreed; 0 is never. */
  hasReviewedAtCount: number;
  hasProvidedFeedbackAtCount: number;
  lastAnswer: "LOVE_IT" | "ITS_OKAY" | "MAYBE_LATER" | null;
}

/** Which build last asked to be updated, and when (milliseconds since 1970). */
export interface VersionInformation {
  lastDeprecationNoticeBuildNumber?: number;
  lastDeprecationNoticeTimestamp?: number;
  lastOldNoticeBuildNumber?: number;
  lastOldNoticeTimestamp?: number;
}

/** Counted on this device, whoever is signed in. */
interface GlobalEntityCounts {
  organizationsCreated: number;
  workOrdersCreated: number;
}

export const { get: getSelectedLanguage, set: setSelectedLanguage } = storedJson<string>("selectedLanguage");

/** The locales that were detected, and for which languages of the device. */
export const { get: getFoundLocales, set: setFoundLocales } = storedJson<{
  device: string;
  found: readonly string[];
}>("foundLocales");

export const { get: getLocalUniqueId, set: setLocalUniqueId } = storedJson<string>("LOCAL_UNIQUE_ID");

const inviteLinkData = storedJson<InviteLinkData>("inviteLinkData");
export const getInviteLinkData = inviteLinkData.get;
export const setInviteLinkData = inviteLinkData.set;
export const removeInviteLinkData = () => inviteLinkData.remove("Storage::removeInviteLinkData");

/** A procedure of the public library that waits for somebody to sign in. */
const gplProcedureUid = storedJson<string>("gplProcedureUid");
export const getGplProcedureUid = gplProcedureUid.get;
export const setGplProcedureUid = gplProcedureUid.set;
export const removeGplProcedureUid = () => gplProcedureUid.remove("Storage::removeGplProcedureUid");

const globalEntityCounts = storedJson<Partial<GlobalEntityCounts>>("globalEntityCounts");
export const getGlobalEntityCounts = async (): Promise<GlobalEntityCounts> => ({
  organizationsCreated: 0,
  workOrdersCreated: 0,
  ...(await globalEntityCounts.get()),
});
export const setGlobalEntityCounts = (counts: GlobalEntityCounts) => globalEntityCounts.set(counts);

export const { get: getFirstWorkOrderCompleted, set: setFirstWorkOrderCompleted } =
  storedJson<boolean>("firstWorkOrderCompleted");

export const { get: getReviewInformation, set: setReviewInformation } =
  storedJson<ReviewInformation>("appReviewCount");

const versionInformation = storedJson<VersionInformation>("appVersionInfo");
export const getVersionInformation = async (): Promise<VersionInformation> =>
  (await versionInformation.get()) ?? {};
export const setVersionInformation = versionInformation.set;

/** Photos from the camera that no form has yet, by their addresses on the device: it keeps them nowhere else. */
export const { get: getPhotosInHand, set: setPhotosInHand } = storedJson<string[]>("photosInHand");

/** The last build whose migrations of offline data have run. */
export const getLastOfflineMigration = async () =>
  Number.parseInt((await getBackend().values.getItem("lastOfflineMigration")) || "181", 10);
export const setLastOfflineMigration = () => getBackend().values.setItem("lastOfflineMigration", buildNumber);

/** The cards already shown, by their key. */
export const { get: getShowedTipsAndNews, set: setShowedTipsAndNews } =
  storedJson<Record<string, true>>("tipsAndNews");
