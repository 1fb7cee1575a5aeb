import { getNames, type Placed, type View } from "./View";

/** Of React's record of a view or a component, what leads to the components around it. */
interface Fiber {
  type?: { name?: string; displayName?: string } | null;
  memoizedProps?: { size?: unknown } | null;
  return?: Fiber | null;
}

interface Origin {
  /** The name in the table of screens; none for the bars. */
  screen?: string;
  /** Whether it stands in place of content that is on its way or didn't come. */
  standsIn: boolean;
}

const ERROR_VIEWS = new Set(["OfflineErrorView", "OfflineSuggestionView", "QueryErrorView", "QueryFailure"]);

function getOrigin({ handle }: View): Origin {
  let standsIn = false;
  for (let fiber: Fiber["return"] = Object(handle); fiber; fiber = fiber.return) {
    const { name = "", displayName } = fiber.type ?? {};
    // What loads a screen's code bears the screen's name: see `makeRegistration`.
    if (name === "WhenLoaded" && displayName) return { screen: displayName, standsIn };
    // Small spinners stand beside content: in a button, over a picture.
    standsIn ||= ERROR_VIEWS.has(name) || (name === "Loader" && fiber.memoizedProps?.size === "large");
  }
  return { standsIn };
}

/** Notes each screen that has had something to read in sight, and beside it neither a spinner nor an error view. */
export class DrawnScreens {
  /** By tag. */
  readonly #origins = new Map<number, Origin>();

  note(inSight: Placed[], names: Set<string>): void {
    const readable = new Set<string>();
    const waiting = new Set<string>();
    for (const { view } of inSight) {
      const origin = this.#origins.get(view.tag) ?? getOrigin(view);
      this.#origins.set(view.tag, origin);
      if (!origin.screen || names.has(origin.screen)) continue;
      if (origin.standsIn) waiting.add(origin.screen);
      else if (getNames(view).length > 0) readable.add(origin.screen);
    }
    for (const name of readable) if (!waiting.has(name)) names.add(name);
  }
}
