import branch, { BranchEvent } from "react-native-branch";

export type LinkParams = Record<string, unknown>;

export interface LinkEvent {
  error?: string | null;
  params?: LinkParams;
}

export interface ConversionService {
  /** What brought the person to install the app. */
  getFirstReferringParams(): Promise<LinkParams | undefined>;
  setIdentity(userId: string): unknown;
  logout(): unknown;
  logRegistration(): Promise<unknown>;
  logLevel(level: string): Promise<unknown>;
  logAchievement(name: string): Promise<unknown>;
  logViewedItem(name: string): Promise<unknown>;
}

/** Calls back with the link that opened the app, and with each that is opened later. */
export const onLinkOpened = (listener: (event: LinkEvent) => void): (() => void) =>
  branch.subscribe(({ error, params }) => listener({ error, params }));

/** Null where the service has no library. */
export const conversionService: ConversionService | null = {
  getFirstReferringParams: () => branch.getFirstReferringParams(),
  setIdentity: (userId) => branch.setIdentity(userId),
  logout: () => branch.logout(),
  logRegistration: () => new BranchEvent(BranchEvent.CompleteRegistration).logEvent(),
  logLevel: (level) =>
    new BranchEvent(BranchEvent.AchieveLevel, undefined, { customData: { level } }).logEvent(),

  async logAchievement(name) {
    const item = await branch.createBranchUniversalObject(name, { contentDescription: name });
    await new BranchEvent(BranchEvent.UnlockAchievement, item).logEvent();
  },

  async logViewedItem(name) {
    const item = await branch.createBranchUniversalObject(name, {
      locallyIndex: false,
      contentMetadata: { sku: name },
    });
    await new BranchEvent(BranchEvent.ViewItem, item).logEvent();
  },
};
