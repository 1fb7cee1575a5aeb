import { ITutorialPlatform } from "#/data/schema.generated";
import { getCurrentTabs, type HomeTabId } from "#/layouts/tabs";

/** The welcome before the steps on the tabs. */
export const INTRO = "INTRO";

/** Each step has the name of the link that opens its screen. */
export const tourSteps = {
  WORK_ORDERS: { tab: "TAB_WORK_ORDERS", progress: 0.25 },
  ASSETS: { tab: "TAB_ASSETS", progress: 0.5 },
  CONVERSATIONS: { tab: "TAB_CONVERSATIONS", progress: 0.75 },
  TEAMS_PEOPLE: { tab: "TAB_SETTINGS", progress: 1 },
} satisfies Record<string, { tab: HomeTabId; progress: number }>;

export type TourStep = keyof typeof tourSteps;

export const OnboardingTourConfig = { supportedSteps: [INTRO, ...Object.keys(tourSteps)] };

/** The cache stores the remaining steps under this input, so queries and mutations must use the same one. */
export const tourInput = {
  platform: ITutorialPlatform.Native,
  supportedSteps: OnboardingTourConfig.supportedSteps,
};

const isTourStep = (step: string): step is TourStep => Object.hasOwn(tourSteps, step);

const hasTab = (step: TourStep) => getCurrentTabs().some(({ stack }) => stack.id === tourSteps[step].tab);

/** The first step that the person hasn't passed, and whose tab they have. */
export const findNextStep = (
  remaining: readonly string[],
  passed: readonly string[] = [],
): TourStep | undefined =>
  remaining.filter(isTourStep).find((step) => hasTab(step) && !passed.includes(step));

/** What to save. A step whose tab the person doesn't have counts as completed, or it would remain for ever. */
export function getTourRecord(
  remaining: readonly string[],
  passed: readonly string[],
): [completedSteps: string[], remainingSteps: string[]] {
  const steps = remaining.filter(isTourStep);
  return [steps.filter((step) => passed.includes(step) || !hasTab(step)), steps];
}
