import { announcing, doNothing, type Player, withConstants } from "../Player";

export const LINK_OPENED = "RNBranch.initSessionSuccess";

/** What the library makes of a link. The sample service writes the parameters into the address. */
export const describeLink = (uri: string) => ({
  uri,
  error: null,
  params: { ...Object.fromEntries(new URL(uri).searchParams), "+clicked_branch_link": true },
});

/** The library of the deep links. No link has brought the person to install the app. */
export const deepLinks: Player = ({ device }) => {
  // A build without the key hasn't the library's native half: see `app.config.ts`.
  if (!device.keys.EXPO_PUBLIC_DEEP_LINKS_KEY) return {};
  const RNBranch = {
    ...withConstants({
      INIT_SESSION_SUCCESS: LINK_OPENED,
      INIT_SESSION_ERROR: "RNBranch.initSessionError",
    }),
    redeemInitSessionResult: async () => device.initialUrl && describeLink(device.initialUrl),
    notifyNativeToInit: doNothing,
    getFirstReferringParams: async () => ({ "+clicked_branch_link": false }),
    setIdentity: doNothing,
    logout: doNothing,
    createUniversalObject: async () => ({ ident: "1" }),
    logEvent: async () => {},
  };
  return { modules: { RNBranch, RNBranchEventEmitter: announcing } };
};
