import type { Device } from "../Device";
import { announcing, doNothing, type Player } from "../Player";

export const getNetworkState = ({ isOnline }: Device): object => ({
  type: isOnline ? "wifi" : "none",
  isConnected: isOnline,
  isInternetReachable: isOnline,
  details: isOnline ? { isConnectionExpensive: false } : null,
});

export const netInfo: Player = ({ device, clock }) => ({
  modules: {
    RNCNetInfo: {
      ...announcing,
      configure: doNothing,
      getCurrentState: () => clock.later(() => getNetworkState(device)),
    },
  },
});
