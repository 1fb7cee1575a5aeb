import { use, useEffect } from "react";
import { AccessibilityInfo } from "react-native";
import { waitUntilActive } from "#/platform/device/appState";
import { HostScreenContext } from "#/platform/navigation/HostScreen";
import { isScreenCovered } from "#/platform/navigation/navigation";

/**
 * Has TalkBack read out what has appeared: a text once, and each new record, whatever it says. Nobody would hear it from a
 * locked phone. Browsers go by roles.
 */
export function useAnnouncement(news: string | { message: string } | undefined): void {
  const hostId = use(HostScreenContext);
  useEffect(() => {
    if (!news || (hostId && isScreenCovered(hostId))) return undefined;
    let isShown = true;
    void waitUntilActive().then(() => {
      if (isShown) AccessibilityInfo.announceForAccessibility(typeof news === "string" ? news : news.message);
    });
    return () => {
      isShown = false;
    };
  }, [news, hostId]);
}
