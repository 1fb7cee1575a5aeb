import { useZLQuery } from "#/data/graphql/useZLQuery";
import { OrganizationFormQueryDocument } from "#/settings/shared/OrganizationFormQuery.generated";

export const useOrganizationFormQuery = () => useZLQuery(OrganizationFormQueryDocument);
