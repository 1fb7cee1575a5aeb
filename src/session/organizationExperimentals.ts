import { createContext, use } from "react";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import {
  type IOrganizationExperimentalsNativeQuery,
  OrganizationExperimentalsNativeQueryDocument,
} from "#/session/providers/OrganizationExperimentalsNativeQuery.generated";

type Organization = NonNullable<NonNullable<IOrganizationExperimentalsNativeQuery["me"]>["organization"]>;

/** A feature that is absent is off. */
export const OrganizationExperimentalsContext = createContext<Partial<Organization>>({});

/** The features that the organization tries out. */
export const useOrganizationExperimentals = () => use(OrganizationExperimentalsContext);

export const useOrganizationExperimentalsQuery = () =>
  useZLQuery(OrganizationExperimentalsNativeQueryDocument, { fetchPolicy: "cache-first" }, { canWait: true });
