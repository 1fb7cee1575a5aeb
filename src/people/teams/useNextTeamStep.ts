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
  // They lie below the steps already.
  DETAILS: null,
} satisfies Record<TeamCreationStep, unknown>;

interface Options {
  /** There is something to save. */
  isDone: boolean;
  doneButtonId: string;
  skipButtonId: string;
  onDone: () => void;
}

/** Runs "Done" and "Skip" of a screen that fills a team, and gives what closes it and opens the step that follows. */
export function useNextTeamStep(
  {
    componentId,
    teamId,
    parentComponentId,
    nextSteps: [nextStep, ...nextSteps] = [],
  }: TeamStepProps & ComponentProps,
  { isDone, doneButtonId, skipButtonId, onDone }: Options,
): () => void {
  const { t } = useTranslation();

  function goOn() {
    // Whoever went back while the step was saved has left the row of steps.
    if (!isScreenOpen(componentId)) return;
    const getLayout = nextStep && RouteLayout[nextStep];
    void navigation.close(componentId);
    if (getLayout && parentComponentId)
      void navigation.push(parentComponentId, getLayout({ teamId, parentComponentId, nextSteps }));
  }

  useEffect(() => {
    const skip = nextStep ? [makeButton(skipButtonId, { text: t("actions.skip") })] : [];
    navigation.mergeOptions(componentId, {
      topBar: { rightButtons: isDone ? [makeDoneButton(doneButtonId)] : skip },
    });
  }, [componentId, isDone, nextStep, doneButtonId, skipButtonId, t]);
  useButtonsOfContent(componentId);
  useNavigationButtonPress(onDone, componentId, doneButtonId);
  useNavigationButtonPress(goOn, componentId, skipButtonId);

  return goOn;
}
