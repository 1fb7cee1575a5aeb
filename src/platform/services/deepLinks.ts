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

/** Loaded only when called: a build without a key lacks the library's native half, and importing it would fail. */
const loadLibrary = () => import("react-native-branch");

const loadClient = async () => (await loadLibrary()).default;

/** Calls back with the link that opened the app, and with each that is opened later. */
export function onLinkOpened(listener: (event: LinkEvent) => void): void {
  void loadClient().then((branch) => branch.subscribe(({ error, params }) => listener({ error, params })));
}

/** Null where the service has no library. */
export const conversionService: ConversionService | null = {
  getFirstReferringParams: async () => (await loadClient()).getFirstReferringParams(),
  setIdentity: async (userId) => (await loadClient()).setIdentity(userId),
  logout: async () => (await loadClient()).logout(),

  async logRegistration() {
    const { BranchEvent } = await loadLibrary();
    await new BranchEvent(BranchEvent.CompleteRegistration).logEvent();
  },

  async logLevel(level) {
    const { BranchEvent } = await loadLibrary();
    await new BranchEvent(BranchEvent.AchieveLevel, undefined, { customData: { level } }).logEvent();
  },

  async logAchievement(name) {
    const { default: branch, BranchEvent } = await loadLibrary();
    const item = await branch.createBranchUniversalObject(name, { contentDescription: name });
    await new BranchEvent(BranchEvent.UnlockAchievement, item).logEvent();
  },

  async logViewedItem(name) {
    const { default: branch, BranchEvent } = await loadLibrary();
    const item = await branch.createBranchUniversalObject(name, {
      locallyIndex: false,
      contentMetadata: { sku: name },
    });
    await new BranchEvent(BranchEvent.ViewItem, item).logEvent();
  },
};
