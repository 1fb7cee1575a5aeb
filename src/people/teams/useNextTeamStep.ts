import { useEffect } from "react";
import { useTranslation } from "#/i18n/i18n";
import { makeButton, makeDoneButton } from "#/layouts/buttons";
import type { TeamCreationStep, TeamStepProps } from "#/layouts/props/people";
import { getTeamAddMembers, getTeamManageAssets, getTeamManageLocations } from "#/layouts/teams";
import { isScreenOpen, navigation } from "#/platform/navigation/navigation";
import type { ComponentProps } from "#/platform/navigation/types";
import { useButtonsOfContent } from "#/ui/navigation/useButtonsOfContent";
import { useNavigationButtonPress } from "#/ui/navigation/useNavigationButtonPress";

const RouteLayout = {
  ADD_MEMBERS: getTeamAddMembers,
  ASSIGN_LOCATIONS: getTeamManageLocations,
  ASSIGN_ASSETS: getTeamManageAssets,
  // Already open below the steps.
  DETAILS: null,
} satisfies Record<TeamCreationStep, unknown>;

interface Options {
  /** Otherwise the button reads "Skip", or is missing if no step follows. */
  showsDone: boolean;
  doneButtonId: string;
  skipButtonId: string;
  onDone: () => void;
}

/**
 * Shows "Done" or "Skip" on a screen that adds something to a team. Returns the function that closes this screen and
 * opens the next step.
 */
export function useNextTeamStep(
  {
    componentId,
    teamId,
    parentComponentId,
    nextSteps: [nextStep, ...nextSteps] = [],
  }: TeamStepProps & ComponentProps,
  { showsDone, doneButtonId, skipButtonId, onDone }: Options,
): () => void {
  const { t } = useTranslation();

  function goOn() {
    // Going back while the step was being saved ends the sequence.
    if (!isScreenOpen(componentId)) return;
    const getLayout = nextStep && RouteLayout[nextStep];
    void navigation.close(componentId);
    if (getLayout && parentComponentId)
      void navigation.push(parentComponentId, getLayout({ teamId, parentComponentId, nextSteps }));
  }

  useEffect(() => {
    const skip = nextStep ? [makeButton(skipButtonId, { text: t("actions.skip") })] : [];
    navigation.mergeOptions(componentId, {
      topBar: { rightButtons: showsDone ? [makeDoneButton(doneButtonId)] : skip },
    });
  }, [componentId, showsDone, nextStep, doneButtonId, skipButtonId, t]);
  useButtonsOfContent(componentId);
  useNavigationButtonPress(onDone, componentId, doneButtonId);
  useNavigationButtonPress(goOn, componentId, skipButtonId);

  return goOn;
}
