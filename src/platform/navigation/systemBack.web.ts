import { useEffect } from "react";
import { navigation } from "#/platform/navigation/navigation";

/** Entries laid ahead. A busy page hears of presses late, and each needs an entry to take, or it leaves the page. */
const LEAD = 5;

/** In milliseconds. Nobody goes back before the first screen is drawn, and that comes sooner without this. */
const FIRST_WAIT = 100;

/** How many presses away the page's own entry is. */
const getPlace = (): number => (typeof history.state === "number" ? history.state : 0);

function layAhead(): void {
  for (let place = getPlace() + 1; place <= LEAD; place += 1) history.pushState(place, "");
}

/**
 * The browser's back button goes back one step in the app. For that the page adds entries of its own to the history:
 * each press takes one away, the app goes back, and the entry is added again. At the first screen none is added, and
 * the next press leaves the page, unless the person has tapped something in between.
 */
export function useSystemBack(): void {
  useEffect(() => {
    const goBack = () => {
      if (navigation.goBack()) layAhead();
      else if (getPlace() > 0) history.go(-getPlace());
    };
    addEventListener("popstate", goBack);
    addEventListener("click", layAhead, true);
    const start = setTimeout(layAhead, FIRST_WAIT);
    return () => {
      clearTimeout(start);
      removeEventListener("popstate", goBack);
      removeEventListener("click", layAhead, true);
    };
  }, []);
}
