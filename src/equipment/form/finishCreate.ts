import { pushOnTab } from "#/layouts/tabNavigation";
import type { ScreenName } from "#/layouts/screens";
import { HOME_TAB_ID } from "#/layouts/tabs";
import { getTree, navigation } from "#/platform/navigation/navigation";
import { findStack } from "#/platform/navigation/tree";
import type { ComponentLayout, Layout } from "#/platform/navigation/types";

interface Sequel {
  /** Runs in place of opening the details. */
  onDone?: () => void;
  details: ComponentLayout;
  /** A modal that suggests what to do with the new entity. */
  nextSteps?: Layout;
}

/** Lets the person see the new entity's details before the next steps cover them. */
const NEXT_STEPS_DELAY_MS = 300;

/** Whoever creates something from here has more to do there: it brings no next steps of its own. */
const WAYPOINTS: readonly string[] = [
  "modals.onboardingassetcreated",
  "modals.onboardinglocationcreated",
  "modals.onboardingworkordercreated",
  "screens.asset.picker",
  "screens.location.picker",
] satisfies ScreenName[];

const isOnTheWay = (componentId: string): boolean =>
  !!findStack(getTree(), componentId)?.screens.some(({ name }) => WAYPOINTS.includes(name));

/** After a successful create: closes the form, opens the new entity's details, and suggests the next steps. */
export async function finishCreate(
  componentId: string,
  { onDone, details, nextSteps }: Sequel,
): Promise<void> {
  const showsNextSteps = nextSteps && !isOnTheWay(componentId);
  if (!(await navigation.close(componentId, { waitsForReturn: !!onDone }))) return;
  if (onDone) onDone();
  else await pushOnTab(HOME_TAB_ID.TAB_ASSETS, details);
  if (showsNextSteps) setTimeout(() => void navigation.showModal(nextSteps), NEXT_STEPS_DELAY_MS);
}
