import { use, useEffect, useRef } from "react";
import { hasSessionExpired } from "#/data/session";
import { onNavigationEvent } from "#/platform/navigation/events";
import { HostScreenContext } from "#/platform/navigation/HostScreen";
import { getTree } from "#/platform/navigation/navigation";
import { findStack } from "#/platform/navigation/tree";

/** What a link closes: the screens of its tab, and all modals. */
function findClosing(command: string, componentId: string) {
  if (command === "dismissAllModals") return getTree().modals;
  const tab = command === "popToRoot" && findStack(getTree(), componentId);
  return tab ? [tab] : [];
}

/**
 * For screens that go: gives a function that says whether the app itself has replaced all screens, for a maintenance,
 * another organization or language or a sign-out, or what was opened in a tab or a modal, for a link, or whether the
 * system has closed the window. So does a session that has expired: nothing is shown until they sign in again. Otherwise
 * the person has left this one.
 */
export function useIsTakenAway(): () => boolean {
  const hostId = use(HostScreenContext);
  const isTakenAway = useRef(false);
  useEffect(
    () =>
      onNavigationEvent("command", ({ name, componentId = "" }) => {
        const closing = findClosing(name, componentId).flatMap(({ screens }) => screens.slice(1));
        if (name === "setRoot" || closing.some(({ id }) => id === hostId)) isTakenAway.current = true;
      }),
    [hostId],
  );
  return () => isTakenAway.current || getTree().root === null || hasSessionExpired();
}
