import { use, useEffect, useRef } from "react";
import { onNavigationEvent } from "#/platform/navigation/events";
import { HostScreenContext } from "#/platform/navigation/HostScreen";
import { getTree } from "#/platform/navigation/navigation";
import { findStack } from "#/platform/navigation/tree";

/**
 * For screens that go: gives a function that says whether the app itself has replaced all screens, for a maintenance,
 * another organization or language or a sign-out, or all of their tab, for a link, or whether the system has closed the
 * window. Otherwise the person has left this one.
 */
export function useIsTakenAway(): () => boolean {
  const hostId = use(HostScreenContext);
  const isTakenAway = useRef(false);
  useEffect(
    () =>
      onNavigationEvent("command", ({ name, componentId = "" }) => {
        const closesTab = name === "popToRoot" && findStack(getTree(), componentId);
        if (name === "setRoot" || (closesTab && closesTab.screens.slice(1).some(({ id }) => id === hostId)))
          isTakenAway.current = true;
      }),
    [hostId],
  );
  return () => isTakenAway.current || getTree().root === null;
}
