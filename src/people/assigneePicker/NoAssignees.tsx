import { useTexts } from "#/i18n/entityLabels";
import { ObjectCount } from "#/i18n/i18n";
import { EmptySearch } from "#/ui/pickers/EmptySearch";

interface Props {
  includeUsers: boolean;
  includeTeams: boolean;
  isSearching: boolean;
  onInvite?: () => void;
}

export function NoAssignees({ includeUsers, includeTeams, isSearching, onInvite }: Props) {
  const { t, labels } = useTexts();

  if (onInvite) {
    const text = t("teams::inviteTeamMember", { ...labels, count: ObjectCount.MULTIPLE });
    return <EmptySearch emptyText={text} createText={text} onCreate={() => onInvite()} />;
  }

  function getText() {
    if (includeUsers) return t(isSearching ? "assignees-picker::emptySearch" : "assignees-picker::emptyOrg");
    if (!includeTeams) return t("assignees-picker::noResults");
    const words = { team: labels.team.toLowerCase(), teams: labels.teams.toLowerCase() };
    return t(isSearching ? "assignees-picker::emptyTeamSearch" : "assignees-picker::emptyTeamInOrg", words);
  }
  return <EmptySearch emptyText={getText()} />;
}
