import { opensInApp } from "../opensInApp";
import { announcing, doNothing, type Player, withConstants } from "../Player";

export const LINK_OPENED = "RNBranch.initSessionSuccess";

/**
 * What the library makes of a link, if it opens in the app. The sample service writes links to itself, as the browser
 * needs them; phones get those of the deep-link service.
 */
export function describeLink(address: string) {
  const { search, searchParams } = new URL(address);
  const uri = `https://links.zelmorant.example/${search}`;
  const params = { ...Object.fromEntries(searchParams), "+clicked_branch_link": true };
  return opensInApp(uri) ? { uri, error: null, params } : null;
}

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
