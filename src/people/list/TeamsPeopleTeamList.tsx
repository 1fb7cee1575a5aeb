import { StyleSheet, View } from "react-native";
import { APP_NAME } from "#/config/constants";
import { useEntityLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import { quoteQueryString2 } from "#/i18n/quotes";
import { Trans } from "#/i18n/Trans";
import { PICTURE_SIZE, PictureSections } from "#/people/list/PictureSections";
import type { IOrganizationTeamListTeamFragment } from "#/people/teams/data/OrganizationTeamListTeamFragment.generated";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { baseUnit } from "#/theme/Dimensions";
import { StackedAvatars } from "#/ui/avatars/StackedAvatars";
import { TeamThumbnail } from "#/ui/avatars/TeamThumbnail";
import { VendorPlaceholder } from "#/ui/illustrations/placeholders";
import { EmptyListIntro } from "#/ui/lists/EmptyListIntro";
import { EmptySearch } from "#/ui/pickers/EmptySearch";
import { ThemedText } from "#/ui/text/ThemedText";

interface Teams {
  data: readonly IOrganizationTeamListTeamFragment[];
  loading: boolean;
}

interface Props {
  myTeams: Teams;
  otherTeams: Teams;
  query: string;
  createText: string;
  /** Absent for those who may not create teams. */
  onTeamCreate?: (defaultName: string) => void;
  onTeamPress: (id: number) => void;
}

export function TeamsPeopleTeamList({
  myTeams,
  otherTeams,
  query,
  createText,
  onTeamCreate,
  onTeamPress,
}: Props) {
  const { t, i18n } = useTranslation();
  const { team, teams } = useEntityLabels();
  const { organization } = useAuthUserRole();
  const quoted = quoteQueryString2(i18n, query);

  const sections = [
    {
      ...myTeams,
      key: "mine",
      title: query
        ? t("teams-list::myTeamsContaining", { teams, query: quoted })
        : t("teams-list::myTeamsLength", { teams, length: myTeams.data.length }),
    },
    {
      ...otherTeams,
      key: "others",
      title: query
        ? t("teams-list::otherTeamsContaining", { teams, query: quoted })
        : t(`teams-list::${myTeams.data.length > 0 ? "other" : "all"}TeamsLength`, {
            teams,
            length: otherTeams.data.length,
          }),
    },
  ].filter(({ data }) => data.length > 0);

  if (sections.length > 0)
    return (
      <PictureSections
        sections={sections}
        getRow={({ name, color, img, listThumbnails, teamUsersCount }) => ({
          picture: <TeamThumbnail name={name} color={color} img={img} size={PICTURE_SIZE} />,
          name,
          details: (
            <View style={styles.members}>
              <StackedAvatars users={listThumbnails.map(({ user }) => user)} size={20} maxImageCount={3} />
              <ThemedText color="textSupporting" size="Small">
                {t("organization-settings::countMember", { count: teamUsersCount })}
              </ThemedText>
            </View>
          ),
        })}
        onPress={onTeamPress}
      />
    );

  if (query)
    return (
      <EmptySearch
        query={query}
        emptyText={t("teams-list::emptySearchState", { team: team.toLowerCase() })}
        createText={createText}
        onCreate={onTeamCreate}
      />
    );

  const words = {
    team: team.toLowerCase(),
    teams: teams.toLowerCase(),
    organizationName: organization?.name ?? "",
  };
  return (
    <EmptyListIntro
      icon={VendorPlaceholder}
      title={t(
        onTeamCreate ? "teams-list::emptyStateCreateAllowed" : "teams-list::emptyStateCreateDenied",
        words,
      )}
      subtext={
        onTeamCreate && (
          <Trans
            i18nKey="teams-list::emptyStateCreateText"
            values={{ teams, appName: APP_NAME }}
            components={{ createTeam: <ThemedText weight="SemiBold">{createText}</ThemedText> }}
          />
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  members: { flexDirection: "row", alignItems: "center", gap: baseUnit },
});
