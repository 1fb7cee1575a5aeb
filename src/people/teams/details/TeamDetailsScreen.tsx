import { useTexts } from "#/i18n/entityLabels";
import { ObjectCount } from "#/i18n/i18n";
import type { PropsOf } from "#/layouts/screens";
import {
  getEditTeam,
  getTeamAddMembers,
  getTeamManageAssets,
  getTeamManageLocations,
  getTeamMemberList,
} from "#/layouts/teams";
import { useArchiveTeam } from "#/people/teams/data/useArchiveTeam";
import { type DetailedTeam, useTeamDetailsQuery } from "#/people/teams/data/useTeamDetailsQuery";
import { ResponsibilitySection } from "#/people/teams/details/ResponsibilitySection";
import { TeamDetailsView } from "#/people/teams/details/TeamDetailsView";
import { useTeamTopBar } from "#/people/teams/details/useTeamTopBar";
import { useSubject } from "#/platform/navigation/HostScreen";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentLayout, ComponentProps } from "#/platform/navigation/types";
import { DetailsOptions } from "#/ui/entities/DetailsOptions";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";
import type { Action } from "#/ui/sheets/useActions";

export function TeamDetailsScreen({ componentId, teamId }: PropsOf<"screens.team.details">) {
  const { team, ...request } = useTeamDetailsQuery(teamId);
  return (
    <StandardQueryHandlerContainer componentId={componentId} {...request}>
      {() => team && <LoadedTeam componentId={componentId} team={team} />}
    </StandardQueryHandlerContainer>
  );
}

interface LoadedProps extends ComponentProps {
  team: DetailedTeam;
}

function LoadedTeam({ componentId, team }: LoadedProps) {
  const { t, labels } = useTexts();
  const archive = useArchiveTeam(team);
  useSubject(team.name);
  const { buttonColor, onNameHiddenChange } = useTeamTopBar(componentId, team);
  const teamId = team.id;

  const open = (layout: ComponentLayout) => void navigation.push(componentId, layout);
  const goToEdit = () => open(getEditTeam(teamId));
  const goToMembers = () =>
    open(getTeamMemberList(teamId, t("teams-list::headers.member", { count: ObjectCount.MULTIPLE })));
  const edits: Action[] = [
    { text: t("teams-details::actions.editTeamInfo", labels), onPress: goToEdit },
    { text: t("teams-details::actions.manageMembers"), onPress: goToMembers },
    {
      text: t("teams-details::actions.assignEntities", { entities: labels.locations }),
      onPress: () => open(getTeamManageLocations({ teamId })),
    },
    {
      text: t("teams-details::actions.assignEntities", { entities: labels.assets }),
      onPress: () => open(getTeamManageAssets({ teamId })),
    },
  ];

  return (
    <>
      <DetailsOptions
        componentId={componentId}
        color={buttonColor}
        options={[...(team.canEdit ? edits : []), team.canArchive && archive]}
      />
      <TeamDetailsView
        team={team}
        onNameHiddenChange={onNameHiddenChange}
        onGoToEdit={goToEdit}
        onGoToMembers={goToMembers}
        onAddMembers={() => open(getTeamAddMembers({ teamId }))}
      >
        <ResponsibilitySection componentId={componentId} team={team} kind="locations" />
        <ResponsibilitySection componentId={componentId} team={team} kind="assets" />
      </TeamDetailsView>
    </>
  );
}
