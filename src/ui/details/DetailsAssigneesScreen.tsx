import { useToastState } from "#/data/store/toast";
import { useTexts } from "#/i18n/entityLabels";
import { getFullName } from "#/i18n/names";
import { capitalizeFirstLetter } from "#/i18n/strings";
import { getProfileView } from "#/layouts/people";
import type { ScreenProps } from "#/layouts/screens";
import { getTeamDetails } from "#/layouts/teams";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentProps } from "#/platform/navigation/types";
import { TeamThumbnail } from "#/ui/avatars/TeamThumbnail";
import { UserAvatar } from "#/ui/avatars/UserAvatar";
import { type EntityRowInfo, EntitySectionList } from "#/ui/details/EntitySectionList";
import { sortByStringKeyAlphabetical, sortUsersByName } from "#/ui/lists/sorting";

type Assignees = ScreenProps["screens.details.assignees"];
type Team = NonNullable<Assignees["teams"]>[number] & { __typename: "Team" };
type User = NonNullable<Assignees["users"]>[number] & { __typename: "User" };

const renderThumbnail = (assignee: Team | User, size: number) =>
  assignee.__typename === "Team" ? (
    <TeamThumbnail name={assignee.name} color={assignee.color} img={assignee.img} size={size} />
  ) : (
    <UserAvatar src={assignee.img} size={size} />
  );

/** Teams first, then people. */
export function DetailsAssigneesScreen({
  componentId,
  teams = [],
  users = [],
  hideHeadersIfSingle = false,
}: Assignees & ComponentProps) {
  const { t, labels } = useTexts();
  const { showToast } = useToastState();
  const showTitles = !hideHeadersIfSingle || (teams.length > 0 && users.length > 0);

  const sections = [
    {
      title: labels.teams,
      data: sortByStringKeyAlphabetical("name", teams).map((team): Team | User => ({
        ...team,
        __typename: "Team",
      })),
    },
    {
      title: capitalizeFirstLetter(t("users-list::person", { count: users.length })),
      data: sortUsersByName(users).map((user): Team | User => ({ ...user, __typename: "User" })),
    },
  ];

  const getRowInfo = (assignee: Team | User): EntityRowInfo => {
    if (assignee.__typename === "User")
      return {
        text: getFullName(assignee),
        onPress: () => void navigation.push(componentId, getProfileView(assignee.id)),
      };
    const { id, name, canSeeDetails } = assignee;
    return {
      text: name,
      onPress: () => {
        if (canSeeDetails) void navigation.push(componentId, getTeamDetails(id));
        else showToast({ message: t("teams::youCannotSeeDetails", { teamName: name }) });
      },
    };
  };

  return (
    <EntitySectionList
      sections={sections
        .filter(({ data }) => data.length > 0)
        .map(({ title, data }) => ({ title: showTitles ? title : undefined, data, renderThumbnail }))}
      getRowInfo={getRowInfo}
    />
  );
}
