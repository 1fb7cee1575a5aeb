import { useState } from "react";
import { getTree } from "#/platform/navigation/navigation";

/**
 * For screens that go: gives a function that says whether the app itself has replaced all screens, for a maintenance,
 * another organization or language, a link or a sign-out. Otherwise the person has left this one.
 */
export function useIsTakenAway(): () => boolean {
  const [generation] = useState(() => getTree().generation);
  return () => getTree().generation !== generation;
}
