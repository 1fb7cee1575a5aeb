import { useState } from "react";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { type Assignee, toPickedTeam, toPickedUser } from "#/data/pickedEntities";
import { IUserVisibility } from "#/data/schema.generated";
import { useTexts } from "#/i18n/entityLabels";
import { getFullName } from "#/i18n/names";
import type { PropsOf } from "#/layouts/screens";
import { getAssigneeSections } from "#/people/assigneePicker/getAssigneeSections";
import { NoAssignees } from "#/people/assigneePicker/NoAssignees";
import { RelevantTeamsQueryDocument } from "#/people/assigneePicker/RelevantTeamsQuery.generated";
import { WhoIsInChargeView } from "#/people/assigneePicker/WhoIsInChargeView";
import { AssigneePickerQueryDocument } from "#/people/shared/AssigneePickerQuery.generated";
import { makeInviteSuccessMessage } from "#/people/shared/invite/makeInviteSuccessMessage";
import { useGoToInvite } from "#/people/shared/invite/useGoToInvite";
import { useAssigneePickerQuery } from "#/people/shared/useAssigneePickerQuery";
import { navigation } from "#/platform/navigation/navigation";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { Colors } from "#/theme/Colors";
import type { BannerRecord } from "#/ui/feedback/Banner";
import { BannerContainer } from "#/ui/feedback/BannerContainer";
import { UserAddIcon } from "#/ui/icons/actions";
import { useNavigationButtonPress } from "#/ui/navigation/useNavigationButtonPress";
import { CreateRow } from "#/ui/pickers/CreateRow";
import { MultiListPicker } from "#/ui/pickers/MultiListPicker";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";
import { useSearchBarProvider } from "#/ui/search/SearchBarProvider";

/** With more people than this, the search field has the focus from the start. */
const FEW_USERS = 10;

export function AssigneePickerScreen({
  componentId,
  includeUsers = true,
  includeTeams = true,
  allowRequesters = false,
  canInviteMembers = false,
  canClearSelection,
  singleOnly = false,
  pickedValues = [],
  selectedAssetId,
  selectedLocationId,
  onPick,
}: PropsOf<"screens.assigneepicker">) {
  const { t, i18n, labels } = useTexts();
  const { user, organization } = useAuthUserRole();
  const [picked, setPicked] = useState(pickedValues);
  const { query, renderSearchBar, clearQuery } = useSearchBarProvider({ componentId });
  const userFilter = allowRequesters ? IUserVisibility.All : IUserVisibility.Assignees;
  const variables = { includeUsers, includeTeams, userFilter };
  const { data, ...request } = useAssigneePickerQuery(variables);
  const { relevantTeamIds, isAsking } = useRelevantTeams(selectedAssetId, selectedLocationId);
  const [banner, setBanner] = useState<BannerRecord>();
  const goToInvite = useGoToInvite(componentId);

  const invite = () =>
    goToInvite({
      getQueriesToRefetch: () => [AssigneePickerQueryDocument],
      onInviteSuccess: (users) =>
        setBanner(BannerContainer.makeSuccess(makeInviteSuccessMessage(i18n, users))),
    });
  const onInvite = canInviteMembers ? invite : undefined;

  const submit = (values: Assignee[]) => onPick(values, navigation.pop(componentId));
  useNavigationButtonPress(() => submit(picked), componentId, "SubmitAssigneePick");

  function pick(values: Assignee[]) {
    if (singleOnly && values.length > 0) return submit(values);
    clearQuery();
    setPicked(values);
  }

  function renderContent() {
    // Later, their section would push the others down under the finger.
    if (!data?.me || isAsking) return null;
    const users = (data.me.organization?.users2?.data ?? []).map(toPickedUser);
    const teams = (data.me.organization?.teams2?.data ?? []).map(toPickedTeam);
    const isAlone = users.length === 1 && users[0]?.id === user?.id && teams.length === 0;
    if (onInvite && isAlone && picked.length === 0)
      return <WhoIsInChargeView onInvite={onInvite} onAssignToMe={() => setPicked(users)} />;

    const organizationName = organization?.name ?? t("yourOrganization").toLowerCase();
    return (
      <>
        {renderSearchBar(users.length > FEW_USERS)}
        <MultiListPicker
          sections={getAssigneeSections(i18n, labels, { users, teams, relevantTeamIds }, query)}
          getRowInfo={(entry) => ({ text: entry.__typename === "Team" ? entry.name : getFullName(entry) })}
          pickedValues={picked}
          singleOnly={singleOnly}
          canClearSelection={canClearSelection}
          emptyState={
            <NoAssignees
              includeUsers={includeUsers}
              includeTeams={includeTeams}
              isSearching={query !== ""}
              onInvite={onInvite}
            />
          }
          footer={
            onInvite &&
            query === "" && (
              <CreateRow
                icon={<UserAddIcon fill={Colors.accent} />}
                text={t("teams::inviteMembersToOrganization", { organizationName })}
                onPress={onInvite}
              />
            )
          }
          onPick={pick}
        />
      </>
    );
  }

  return (
    <BannerContainer banner={banner}>
      <StandardQueryHandlerContainer
        componentId={componentId}
        {...request}
        loading={request.loading || isAsking}
      >
        {renderContent}
      </StandardQueryHandlerContainer>
    </BannerContainer>
  );
}

/** The teams in charge of the asset or the location. */
function useRelevantTeams(assetId?: number | null, locationId?: number | null) {
  const { data, loading } = useZLQuery(RelevantTeamsQueryDocument, {
    variables: {
      assetId: assetId ?? 0,
      locationId: locationId ?? 0,
      shouldFetchAsset: !!assetId,
      shouldFetchLocation: !!locationId,
    },
    skip: !assetId && !locationId,
  });
  const teams = [...(data?.asset?.teams ?? []), ...(data?.location?.teams ?? [])];
  return { relevantTeamIds: new Set(teams.map(({ id }) => id)), isAsking: loading && !data };
}
