import { useEffect } from "react";
import { navigation, subscribeToTree } from "#/platform/navigation/navigation";

/** A busy page hears of a press late: the next ones must find an entry too, or they leave the page. */
const LEAD = 5;

/** How many presses away the page's own entry is. */
const getPlace = (): number => (typeof history.state === "number" ? history.state : 0);

function layAhead(): void {
  for (let place = getPlace() + 1; place <= LEAD; place += 1) history.pushState(place, "");
}

/**
 * The browser's back button goes back one step. Entries of the history always lie ahead of the page's own: going back
 * takes one, the app takes its step, and the entry is laid anew. At the first screen the next press leaves the page.
 */
export function useSystemBack(): void {
  useEffect(() => {
    const goBack = () => {
      if (navigation.goBack()) layAhead();
      else if (getPlace() > 0) history.go(-getPlace());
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
