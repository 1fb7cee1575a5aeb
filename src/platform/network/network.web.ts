import type { Network } from "./network.ts";

export type { Network };

/** Only some browsers tell how they are connected. */
interface Connection extends EventTarget {
  type?: string;
  saveData?: boolean;
}

const getConnection = (): Connection | undefined =>
  "connection" in navigator && navigator.connection instanceof EventTarget ? navigator.connection : undefined;

function getNetwork(): Network {
  const { onLine } = navigator;
  const { type = "unknown", saveData } = getConnection() ?? {};
  return {
    type: onLine ? type : "none",
    isConnectionExpensive: type === "cellular" ? true : (saveData ?? null),
    isInternetReachable: onLine,
  };
}

export function onNetworkChange(listener: (network: Network) => void): () => void {
  const report = () => listener(getNetwork());
  const connection = getConnection();
  addEventListener("online", report);
  addEventListener("offline", report);
  connection?.addEventListener("change", report);
  report();
  return () => {
    removeEventListener("online", report);
    removeEventListener("offline", report);
    connection?.removeEventListener("change", report);
  };
}
