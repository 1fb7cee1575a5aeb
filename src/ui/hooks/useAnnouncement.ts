import { use, useEffect } from "react";
import { AccessibilityInfo } from "react-native";
import { HostScreenContext } from "#/platform/navigation/HostScreen";
import { isScreenCovered } from "#/platform/navigation/navigation";

/** Has TalkBack read out what has appeared: a text once, and each new record, whatever it says. Browsers go by roles. */
export function useAnnouncement(news: string | { message: string } | undefined): void {
  const hostId = use(HostScreenContext);
  useEffect(() => {
    if (!news || (hostId && isScreenCovered(hostId))) return;
    AccessibilityInfo.announceForAccessibility(typeof news === "string" ? news : news.message);
  }, [news, hostId]);
}
