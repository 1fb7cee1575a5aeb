import { useState } from "react";
import type { PossibleOrganization } from "#/auth/saml/samlRequests";

export type Change = "ADD" | "REMOVE";

/** The organizations that a person wants to join. */
export function useChosenOrganizations(possibleOrganizations: readonly PossibleOrganization[]) {
  const [chosen, setChosen] = useState<readonly PossibleOrganization[]>([]);
  return {
    // Those that were joined are no longer possible.
    organizationsToJoin: chosen.filter((one) => possibleOrganizations.includes(one)),
    changeOrganization: (organizationId: number, change: Change) =>
      setChosen((others) => [
        ...others.filter(({ id }) => id !== organizationId),
        ...(change === "ADD" ? possibleOrganizations.filter(({ id }) => id === organizationId) : []),
      ]),
  };
}
