import { type Assignee, toPickedTeam } from "#/data/pickedEntities";
import type { DetailedAsset } from "#/equipment/shared/data/useAssetDetailsQuery";
import type { DetailedLocation } from "#/equipment/shared/data/useLocationDetailsQuery";
import { useTexts } from "#/i18n/entityLabels";
import { getAssigneePicker } from "#/layouts/people";
import type { WorkOrderDefaults } from "#/layouts/props/workOrders";
import { getCreateWorkOrder } from "#/layouts/workOrders";
import type { ActionItem } from "#/onboarding/tutorials/OnboardingActionItem";
import type { ComponentLayout } from "#/platform/navigation/types";

interface Options {
  goTo: (action: string, getLayout: () => ComponentLayout) => () => void;
  entity: DetailedAsset | DetailedLocation;
  pickedTeams: Assignee[] | undefined;
  /** The first values of a new work order. */
  defaultData: WorkOrderDefaults;
  onPickTeams: (teams: Assignee[]) => void;
  refetch: () => Promise<unknown>;
}

/** The two rows that assets and locations share. */
export function useEquipmentRows({ goTo, entity, pickedTeams, defaultData, onPickTeams, refetch }: Options) {
  const { t, labels } = useTexts();
  const teams = entity.teams.map(toPickedTeam);

  const teamsRow: ActionItem = {
    id: "SetTeams",
    label: t("teams::addTeamsInCharge", labels),
    isComplete: teams.length > 0,
    onPress: goTo("goToAssigneePicker", () =>
      getAssigneePicker({
        backButton: " ",
        includeUsers: false,
        canInviteMembers: false,
        pickedValues: pickedTeams ?? teams,
        onPick: onPickTeams,
      }),
    ),
  };
  const workOrderRow: ActionItem = {
    id: "CreateWorkOrder",
    label: t("workOrders::actions.createWorkOrder", labels),
    isComplete: !!entity.workOrders?.data.length,
    onPress: goTo("goToCreateWorkOrder", () =>
      getCreateWorkOrder({
        defaultData,
        // The query itself reports the failure.
        onDone: () => void refetch().catch(() => {}),
      }),
    ),
  };
  return { teamsRow, workOrderRow };
}
