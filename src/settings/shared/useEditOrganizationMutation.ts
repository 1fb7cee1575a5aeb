import { useZLMutation } from "#/data/graphql/useZLMutation";
import { EditOrganizationDocument } from "#/settings/shared/EditOrganization.generated";

/** Its answer has no `success`: run it with `requires: "organization"`. */
export const useEditOrganizationMutation = () => useZLMutation(EditOrganizationDocument)[0];
