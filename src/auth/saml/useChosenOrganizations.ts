import { useState } from "react";
import type { PossibleOrganization } from "#/auth/saml/samlRequests";

export type Change = "ADD" | "REMOVE";

/** The organizations that a person wants to join. */
export function useChosenOrganizations(possibleOrganizations: readonly PossibleOrganization[]) {
  const [organizationsToJoin, setOrganizationsToJoin] = useState<readonly PossibleOrganization[]>([]);
  return {
    organizationsToJoin,
    changeOrganization: (organizationId: number, change: Change) =>
      setOrganizationsToJoin((chosen) => [
        ...chosen.filter(({ id }) => id !== organizationId),
        ...(change === "ADD" ? possibleOrganizations.filter(({ id }) => id === organizationId) : []),
      ]),
  };
}
