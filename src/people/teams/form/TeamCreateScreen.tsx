import { useState } from "react";
import { createOnce, isNamed } from "#/data/graphql/late/createOnce";
import { type OnError, runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { toPickedTeam } from "#/data/pickedEntities";
import { getOtherForms } from "#/data/store/otherForm";
import type { PropsOf } from "#/layouts/screens";
import { HOME_TAB_ID } from "#/layouts/tabs";
import { getTeamAddMembers, getTeamDetails } from "#/layouts/teams";
import { Analytics } from "#/outside/Analytics";
import { getRandomAccentColor } from "#/people/colors/accentColors";
import { addToTeamLists } from "#/people/teams/data/cachedTeamLists";
import { CreateTeamDocument } from "#/people/teams/data/CreateTeam.generated";
import { EditTeamDocument } from "#/people/teams/data/EditTeam.generated";
import { OrganizationTeamListQueryDocument } from "#/people/teams/data/OrganizationTeamListQuery.generated";
import { TeamDetailsQueryDocument } from "#/people/teams/data/TeamDetailsQuery.generated";
import { TeamForm } from "#/people/teams/form/TeamForm";
import type { TeamFormValues } from "#/people/teams/form/TeamFormFields";
import { navigation } from "#/platform/navigation/navigation";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { useDraft } from "#/ui/entities/useDraft";

type Props = PropsOf<"screens.team.create">;

export function TeamCreateScreen({ componentId, defaultName = "", parentComponentId, onDone }: Props) {
  const { user, organization } = useAuthUserRole();
  const organizationId = organization?.id ?? 0;
  const [color] = useState(getRandomAccentColor);
  const defaultForm = { name: defaultName, description: "", color, img: "" };
  const { saveDraft, ...draft } = useDraft(getOtherForms<TeamFormValues>(), "new-team", {
    start: defaultName ? { name: defaultName } : {},
  });
  const [editTeam] = useZLMutation(EditTeamDocument);
  const [createTeam] = useZLMutation(CreateTeamDocument, {
    update(cache, { data }) {
      const team = data?.createTeam?.team;
      if (team && user) addToTeamLists(cache, team, { organizationId, memberIds: [user.id] });
    },
  });

  async function openWithSteps(teamId: number) {
    const details = getTeamDetails(teamId);
    const { id } = details.component;
    await navigation.push(parentComponentId ?? HOME_TAB_ID.TAB_SETTINGS, details);
    await navigation.push(
      id,
      getTeamAddMembers({
        teamId,
        parentComponentId: id,
        nextSteps: ["ASSIGN_LOCATIONS", "ASSIGN_ASSETS", "DETAILS"],
      }),
    );
  }

  async function create(onError: OnError) {
    const { name, description, color, img } = { ...defaultForm, ...draft.form };
    const input = { team: { name, description, color, img }, organizationId };
    const pending = createOnce(draft, input.team, {
      async findAlike(sent, errand) {
        const { me } = await errand.query(OrganizationTeamListQueryDocument, {});
        return (me?.organization?.teams2?.data ?? []).filter(isNamed(sent.name));
      },
      // Its first member.
      getCreator: async ({ id }, errand) =>
        (await errand.query(TeamDetailsQueryDocument, { id })).team?.teamUsers[0]?.user,
      send: () => createTeam({ variables: { input } }),
      async edit({ id: teamId }, team) {
        const { data } = await editTeam({ variables: { input: { teamId, team } } });
        return data?.editTeam;
      },
      toAnswer: (outcome, team) => ({ data: { createTeam: { ...outcome, team } } }),
    });
    const team = (await saveDraft(runSingleMutation(pending, { requires: "team", onError })))?.team;
    if (!team) return;
    Analytics.trackMutation("team.create", { hasDescription: input.team.description !== "" });
    if (!(await navigation.close(componentId))) return;
    if (onDone) onDone(toPickedTeam(team));
    else await openWithSteps(team.id);
  }

  return (
    <TeamForm
      {...draft}
      componentId={componentId}
      isEdit={false}
      defaultForm={defaultForm}
      onSubmit={create}
    />
  );
}
