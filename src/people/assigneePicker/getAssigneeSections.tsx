import type { Assignee, PickedTeam, PickedUser } from "#/data/pickedEntities";
import { type EntityLabels, getGenderContextForEntityLabel } from "#/i18n/entityLabels";
import type { I18n } from "#/i18n/i18n";
import { quoteQueryString2 } from "#/i18n/quotes";
import { TeamThumbnail } from "#/ui/avatars/TeamThumbnail";
import { UserAvatar } from "#/ui/avatars/UserAvatar";
import { filterTeams, filterUsers } from "#/ui/lists/searchFilters";
import { sortByStringKeyAlphabetical, sortUsersByName } from "#/ui/lists/sorting";
import type { PickerSection } from "#/ui/pickers/MultiListPicker";

interface Candidates {
  users: readonly PickedUser[];
  teams: readonly PickedTeam[];
  relevantTeamIds: ReadonlySet<number>;
}

const renderThumbnail = (assignee: Assignee, size: number) =>
  assignee.__typename === "Team" ? (
    <TeamThumbnail name={assignee.name} color={assignee.color} img={assignee.img} size={size} />
  ) : (
    <UserAvatar src={assignee.img} size={size} />
  );

/** The teams in charge, the other teams and the people. Sections without a match for the search are left out. */
export function getAssigneeSections(
  i18n: I18n,
  labels: EntityLabels,
  { users, teams, relevantTeamIds }: Candidates,
  query: string,
): PickerSection<Assignee>[] {
  const { t } = i18n;
  const entities = labels.teams;
  const quotedString = quoteQueryString2(i18n, query);
  const foundTeams = sortByStringKeyAlphabetical("name", filterTeams(teams, query));
  return [
    {
      title: t("relevantEntities", { entities, context: getGenderContextForEntityLabel(i18n, "team") }),
      data: foundTeams.filter(({ id }) => relevantTeamIds.has(id)),
    },
    {
      title: query ? t("entitiesContaining", { entities, quotedString }) : entities,
      data: foundTeams.filter(({ id }) => !relevantTeamIds.has(id)),
    },
    {
      title: query
        ? t("assignees-picker::namesContainingQuery", { query: quotedString })
        : t("conversations::participants.people"),
      data: sortUsersByName(filterUsers(users, query)),
    },
  ].flatMap(({ title, data }) => (data.length > 0 ? { title, data, renderThumbnail } : []));
}
