import { addEventListener, type NetInfoState } from "@react-native-community/netinfo";

export interface Network {
  /** "wifi", "cellular", "none" and others; "unknown" until the system has reported. */
  type: string;
  /** Paid by volume; null where the system doesn't say. */
  isConnectionExpensive: boolean | null;
  /** null as long as it isn't known. */
  isInternetReachable: boolean | null;
}

const toNetwork = ({ type, details, isInternetReachable }: NetInfoState): Network => ({
  type,
  isConnectionExpensive: details?.isConnectionExpensive ?? null,
  isInternetReachable: isInternetReachable ?? null,
});

/** Reports the present state and then every change; returns the remover. */
export const onNetworkChange = (listener: (network: Network) => void): (() => void) =>
  addEventListener((state) => listener(toNetwork(state)));
