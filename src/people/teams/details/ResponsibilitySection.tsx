/*
 * Shows a team's assets or its locations as one section of the team's details. If there are some,
 * the first few are listed with a link to the full list; if not, those who may edit the team are
 * offered to add them, and others see nothing. `kind` selects the data, the words and the screens
 * to open, so both kinds share the same rendering.
 */
import { getPlaceName } from "#/data/pickedEntities";
import { Rows } from "#/ui/rows/Rows";
import { useTexts } from "#/i18n/entityLabels";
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

/**
 * Limits only the rows, not the count in the title: 8 assets give "(8)" above 3 rows.
 */
const PREVIEWED = 3;

export function ResponsibilitySection({ componentId, team, kind }: Props) {
  const { t, labels } = useTexts();
  const showEntityActions = useResponsibilityActions(componentId, kind);
  const { getList, getManage } = responsibilities[kind];
  const entities = labels[kind];
  // Brings both kinds into one shape. The second line names an asset's location or a location's
  // parent; a location without a parent has no second line.
  const rows =
    kind === "assets"
      ? team.assets.map(({ id, name, location }) => ({ id, name, subText: getPlaceName(location) }))
      : team.locations.map(({ id, name, parent }) => ({
          id,
          name,
          subText: parent && t("teams-details::parentName", { name: getPlaceName(parent) }),
        }));

  // Each branch brings its own separator, so a section that isn't shown leaves none behind.
  if (rows.length > 0)
    return (
      <>
        <Section
          title={`${entities} (${rows.length})`}
          titleAction={
            <SectionTitleSeeAll onPress={() => void navigation.push(componentId, getList(team.id))} />
          }
        >
          <Rows>
            {rows.slice(0, PREVIEWED).map(({ id, name, subText }) => (
              <ActionSectionRow
                key={id}
                text={name}
                subText={subText || undefined}
                chevron={null}
                onPress={() => showEntityActions(team, id)}
              />
            ))}
          </Rows>
        </Section>
        <Section.Separator />
      </>
    );

  // Reached only when the list is empty: existing rows are shown to people without the right to
  // edit as well.
  if (!team.canEdit) return null;
  const words = { entities, team: labels.team.toLowerCase() };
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
