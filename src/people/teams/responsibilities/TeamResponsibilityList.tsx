/*
 * Shows the assets or locations of a team as a searchable list with a button to assign more. The
 * kind selects what differs: the row mapping, the texts, the placeholder, the button id and the
 * screen for managing. The shared sub-list gets all of this as props, and a tap on a row goes to
 * the actions of the same kind.
 */
import { getPlaceName } from "#/data/pickedEntities";
import { useTexts } from "#/i18n/entityLabels";
import type { PropsOf } from "#/layouts/screens";
import type { DetailedTeam } from "#/people/teams/data/useTeamDetailsQuery";
import { responsibilities } from "#/people/teams/responsibilities/responsibilities";
import type { Responsibility } from "#/people/teams/responsibilities/responsibilities";
import { useResponsibilityActions } from "#/people/teams/responsibilities/useResponsibilityActions";
import { TeamSubList } from "#/people/teams/TeamSubList";
import { filterAssets, filterLocations } from "#/ui/lists/searchFilters";

type Props = PropsOf<"screens.team.assets.list">;

/**
 * The keys are the values of `Responsibility`, so `getRows[kind]` finds the mapping. Both give the
 * same row shape, but `subText` is the name of an asset's place and the address of a location.
 */
const getRows = {
  assets: ({ assets }: DetailedTeam, query: string) =>
    filterAssets(assets, query).map(({ id, name, thumbnail, location }) => ({
      id,
      text: name,
      thumbnail,
      subText: getPlaceName(location),
    })),
  locations: ({ locations }: DetailedTeam, query: string) =>
    filterLocations(locations, query).map(({ id, name, thumbnail, address }) => ({
      id,
      text: name,
      thumbnail,
      subText: address,
    })),
};

/** The assets or locations that a team is in charge of. */
export function TeamResponsibilityList({ componentId, teamId, kind }: Props & { kind: Responsibility }) {
  const { t, labels } = useTexts();
  const showEntityActions = useResponsibilityActions(componentId, kind);
  const { entity, placeholder, assignButtonId, getManage } = responsibilities[kind];
  // The texts need both forms: for "assets", `entity` is `labels.asset` and `entities` is
  // `labels.assets`.
  const words = { team: labels.team, entity: labels[entity], entities: labels[kind] };
  return (
    <TeamSubList
      componentId={componentId}
      teamId={teamId}
      entities={words.entities}
      placeholder={placeholder}
      add={{
        buttonId: assignButtonId,
        text: t("actions.assign"),
        longText: t("teams-details::actions.assignEntities", words),
        getLayout: () => getManage({ teamId }),
      }}
      getRows={getRows[kind]}
      getEmptyText={(isSearching) =>
        t(isSearching ? "teams-details::noEntity" : "teams-details::notInChargeYet", words)
      }
      onPick={showEntityActions}
    />
  );
}
