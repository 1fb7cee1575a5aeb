import { useEffect } from "react";
import { navigation, subscribeToTree } from "#/platform/navigation/navigation";

const AHEAD = "ahead";

const layAhead = () => {
  if (history.state !== AHEAD) history.pushState(AHEAD, "");
};

/**
 * The browser's back button goes back one step. One entry of the history always lies ahead of the page: going back
 * takes it, the app takes its step, and the entry is laid anew. At the first screen the next press leaves the page.
 */
export function useSystemBack(): void {
  useEffect(() => {
    const goBack = () => {
      if (navigation.goBack()) layAhead();
    };
    addEventListener("popstate", goBack);
    const unsubscribe = subscribeToTree(layAhead);
    layAhead();
    return () => {
      removeEventListener("popstate", goBack);
      unsubscribe();
    };
  }, []);
}
