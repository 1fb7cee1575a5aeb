import type { PropsWithChildren } from "react";
import {
  OrganizationExperimentalsContext,
  useOrganizationExperimentalsQuery,
} from "#/session/organizationExperimentals";

const NONE = {};

export function OrganizationExperimentalsProviderContainer({ children }: PropsWithChildren) {
  const { data } = useOrganizationExperimentalsQuery();
  return (
    <OrganizationExperimentalsContext value={data?.me?.organization ?? NONE}>
      {children}
    </OrganizationExperimentalsContext>
  );
}
