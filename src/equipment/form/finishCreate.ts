import { pushOnTab } from "#/layouts/tabNavigation";
import { HOME_TAB_ID } from "#/layouts/tabs";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentLayout, Layout } from "#/platform/navigation/types";

interface Sequel {
  /** Takes the place of the details. */
  onDone?: () => void;
  details: ComponentLayout;
  nextSteps?: Layout;
}

/** The new entity's details are seen first. */
const NEXT_STEPS_DELAY_MS = 300;

/** Closes a create screen whose entity was made, and leads on from there. */
export async function finishCreate(
  componentId: string,
  { onDone, details, nextSteps }: Sequel,
): Promise<void> {
  if (!(await navigation.close(componentId))) return;
  if (onDone) onDone();
  else await pushOnTab(HOME_TAB_ID.TAB_ASSETS, details);
  if (nextSteps) setTimeout(() => void navigation.showModal(nextSteps), NEXT_STEPS_DELAY_MS);
}
