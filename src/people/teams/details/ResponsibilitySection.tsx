import { useEntityLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import type { DetailedTeam } from "#/people/teams/data/useTeamDetailsQuery";
import { responsibilities } from "#/people/teams/responsibilities/responsibilities";
import type { Responsibility } from "#/people/teams/responsibilities/responsibilities";
import { useResponsibilityActions } from "#/people/teams/responsibilities/useResponsibilityActions";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentProps } from "#/platform/navigation/types";
import { ActionSectionRow } from "#/ui/rows/ActionSectionRow";
import { AddActionSection } from "#/ui/rows/AddActionSection";
import { Section, SectionTitleSeeAll } from "#/ui/rows/Section";

interface Props extends ComponentProps {
  team: DetailedTeam;
  kind: Responsibility;
}

const PREVIEWED = 3;

export function ResponsibilitySection({ componentId, team, kind }: Props) {
  const { t } = useTranslation();
  const labels = useEntityLabels();
  const showEntityActions = useResponsibilityActions(componentId, kind);
  const { getList, getManage } = responsibilities[kind];
  const entities = labels[kind];
  const rows =
    kind === "assets"
      ? team.assets.map(({ id, name, location }) => ({ id, name, subText: location?.name }))
      : team.locations.map(({ id, name, parent }) => ({
          id,
          name,
          subText: parent?.name && t("teams-details::parentName", { name: parent.name }),
        }));

  if (rows.length > 0)
    return (
      <>
        <Section
          title={`${entities} (${rows.length})`}
          titleAction={
            <SectionTitleSeeAll onPress={() => void navigation.push(componentId, getList(team.id))} />
          }
        >
          {rows.slice(0, PREVIEWED).map(({ id, name, subText }, index, shown) => (
            <ActionSectionRow
              key={id}
              text={name}
              subText={subText || undefined}
              chevron={null}
              showBottomBorder={index < shown.length - 1}
              onPress={() => showEntityActions(team, id)}
            />
          ))}
        </Section>
        <Section.Separator />
      </>
    );

  if (!team.canEdit) return null;
  const words = { entities, team: labels.team.toLocaleLowerCase() };
  return (
    <>
      <AddActionSection
        title={entities}
        description={t("teams-details::teamResponsibility", words)}
        actionText={t("teams-details::actions.addEntitiesToTheTeam", words)}
        onAction={() => void navigation.push(componentId, getManage({ teamId: team.id }))}
      />
      <Section.Separator />
    </>
  );
}
