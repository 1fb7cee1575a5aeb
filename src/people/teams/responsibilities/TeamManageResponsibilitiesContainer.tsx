/*
 * Loads what a team is responsible for and hosts the screen on which that is changed. The outer
 * component runs the query and mounts the inner one once there is a team; the inner one joins the
 * search bar, the picks and the banner, and hands the rest to `renderChoices`.
 */
import type { ReactNode } from "react";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import type { NamedEntity } from "#/data/pickedEntities";
import { getPickerVariables } from "#/equipment/shared/pickers/getPickerVariables";
import type { TeamStepProps } from "#/layouts/props/people";
import type { Responsibility } from "#/people/teams/responsibilities/responsibilities";
import { TeamManageResponsibilitiesQueryDocument } from "#/people/teams/responsibilities/TeamManageResponsibilitiesQuery.generated";
import { useResponsibilityPicks } from "#/people/teams/responsibilities/useResponsibilityPicks";
import type { ComponentProps } from "#/platform/navigation/types";
import { BannerContainer } from "#/ui/feedback/BannerContainer";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";
import { useSearchBarProvider } from "#/ui/search/SearchBarProvider";

type Picks = ReturnType<typeof useResponsibilityPicks>;

/** The props of the list of all assets or locations, in which the team's are picked. */
export interface ChoicesProps extends ComponentProps, Omit<Picks, "banner"> {
  /** The search as typed. */
  query: string;
  /**
   * Built from the debounced search, so it can lag behind `query` while someone types.
   */
  variables: ReturnType<typeof getPickerVariables>;
}

interface Props extends TeamStepProps, ComponentProps {
  kind: Responsibility;
  renderChoices: (props: ChoicesProps) => ReactNode;
}

/** Shows the assets or locations that the team is responsible for, and lets people change them. */
export function TeamManageResponsibilitiesContainer(props: Props) {
  const { componentId, teamId, kind } = props;
  // Just the flag of the given kind is true, and just `data.team[kind]` is read below.
  const { data, ...request } = useZLQuery(TeamManageResponsibilitiesQueryDocument, {
    variables: { teamId, includeAssets: kind === "assets", includeLocations: kind === "locations" },
  });
  // A list that is null or missing counts as empty. The hooks for picks sit in the inner
  // component, so they don't run before the team is loaded.
  return (
    <StandardQueryHandlerContainer componentId={componentId} {...request}>
      {() => data?.team && <LoadedResponsibilities {...props} assigned={data.team[kind] ?? []} />}
    </StandardQueryHandlerContainer>
  );
}

function LoadedResponsibilities({
  kind,
  assigned,
  renderChoices,
  ...step
}: Props & { assigned: NamedEntity[] }) {
  const { componentId } = step;
  const { query, debouncedQuery, renderSearchBar } = useSearchBarProvider({ componentId });
  const { banner, ...picks } = useResponsibilityPicks(step, kind, assigned);
  // Takes the assigned values, not the current picks, so picking a row doesn't alter the variables
  // of the query.
  const variables = getPickerVariables({ query: debouncedQuery, pickedValues: assigned });
  return (
    <BannerContainer banner={banner}>
      {renderSearchBar()}
      {renderChoices({ ...picks, componentId, query, variables })}
    </BannerContainer>
  );
}
