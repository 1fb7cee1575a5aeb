import { createContext, use } from "react";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import {
  type IOrganizationExperimentalsNativeQuery,
  OrganizationExperimentalsNativeQueryDocument,
} from "#/session/providers/OrganizationExperimentalsNativeQuery.generated";
import type { ProviderQueryOptions } from "#/session/providers/ProviderQueryOptions";

type Organization = NonNullable<NonNullable<IOrganizationExperimentalsNativeQuery["me"]>["organization"]>;

/** A feature that is absent is off. */
export const OrganizationExperimentalsContext = createContext<Partial<Organization>>({});

/** The features that the organization tries out. */
export const useOrganizationExperimentals = () => use(OrganizationExperimentalsContext);

export const useOrganizationExperimentalsQuery = (options?: ProviderQueryOptions) =>
  useZLQuery(
    OrganizationExperimentalsNativeQueryDocument,
    { fetchPolicy: "cache-first", ...options },
    { canWait: true },
  );
