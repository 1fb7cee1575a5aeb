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

/** Until then, the new entity's details are seen. */
const NEXT_STEPS_DELAY_MS = 300;

const NEXT_STEPS_MODALS: readonly string[] = [
  "modals.onboardingassetcreated",
  "modals.onboardinglocationcreated",
  "modals.onboardingworkordercreated",
] satisfies ScreenName[];

/** Whether the form was opened from such a modal. What it creates doesn't bring another one. */
const isNextStep = (componentId: string) =>
  NEXT_STEPS_MODALS.includes(findStack(getTree(), componentId)?.screens[0]?.name ?? "");

/** Closes a create screen whose entity was made, and leads on from there. */
export async function finishCreate(
  componentId: string,
  { onDone, details, nextSteps }: Sequel,
): Promise<void> {
  const showsNextSteps = nextSteps && !isNextStep(componentId);
  if (!(await navigation.close(componentId))) return;
  if (onDone) onDone();
  else await pushOnTab(HOME_TAB_ID.TAB_ASSETS, details);
  if (showsNextSteps) setTimeout(() => void navigation.showModal(nextSteps), NEXT_STEPS_DELAY_MS);
}
