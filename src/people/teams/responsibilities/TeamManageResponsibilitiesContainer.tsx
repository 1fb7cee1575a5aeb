import type { ReactNode } from "react";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import type { Responsibility } from "#/people/teams/responsibilities/responsibilities";
import {
  type ITeamManageResponsibilitiesQuery,
  TeamManageResponsibilitiesQueryDocument,
} from "#/people/teams/responsibilities/TeamManageResponsibilitiesQuery.generated";
import type { ComponentProps } from "#/platform/navigation/types";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";

export type ResponsibleTeam = NonNullable<ITeamManageResponsibilitiesQuery["team"]>;

interface Props extends ComponentProps {
  teamId: number;
  kind: Responsibility;
  children: (team: ResponsibleTeam) => ReactNode;
}

/** Loads what the team is responsible for by now. */
export function TeamManageResponsibilitiesContainer({ componentId, teamId, kind, children }: Props) {
  const { data, ...request } = useZLQuery(TeamManageResponsibilitiesQueryDocument, {
    variables: { teamId, includeAssets: kind === "assets", includeLocations: kind === "locations" },
  });
  return (
    <StandardQueryHandlerContainer componentId={componentId} {...request}>
      {() => data?.team && children(data.team)}
    </StandardQueryHandlerContainer>
  );
}
