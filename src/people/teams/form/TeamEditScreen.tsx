import { type OnError, runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { getOtherForms } from "#/data/store/otherForm";
import type { PropsOf } from "#/layouts/screens";
import { EditTeamDocument } from "#/people/teams/data/EditTeam.generated";
import { type DetailedTeam, useTeamDetailsQuery } from "#/people/teams/data/useTeamDetailsQuery";
import { TeamForm } from "#/people/teams/form/TeamForm";
import type { TeamFormValues } from "#/people/teams/form/TeamFormFields";
import { navigation } from "#/platform/navigation/navigation";
import { useDraft } from "#/ui/entities/useDraft";
import { useMergedDraft } from "#/ui/entities/useMergedDraft";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";

const getTeamForm = (team: DetailedTeam): TeamFormValues => ({
  name: team.name,
  description: team.description?.text ?? "",
  color: team.color ?? "",
  img: team.img ?? "",
});

export function TeamEditScreen({ componentId, teamId }: PropsOf<"screens.team.edit">) {
  const { team, ...request } = useTeamDetailsQuery(teamId, "cache-first");
  const { sendDraft, ...held } = useDraft(getOtherForms<TeamFormValues>(), `team-${teamId}`);
  const [editTeam] = useZLMutation(EditTeamDocument);
  const { sendMerged, ...draft } = useMergedDraft(
    held,
    { data: { team }, ...request },
    (data) => data.team && getTeamForm(data.team),
  );

  function save(onError: OnError) {
    const pending = sendMerged((changes) => editTeam({ variables: { input: { teamId, team: changes } } }));
    return sendDraft(
      runSingleMutation(pending, {
        onError,
        onSuccess: () => void navigation.close(componentId),
      }),
    );
  }

  return (
    <StandardQueryHandlerContainer componentId={componentId} {...request}>
      {() =>
        team && (
          <TeamForm
            {...draft}
            componentId={componentId}
            isEdit
            defaultForm={getTeamForm(team)}
            onSubmit={save}
          />
        )
      }
    </StandardQueryHandlerContainer>
  );
}
