import { useZLMutation } from "#/data/graphql/useZLMutation";
import { EditOrganizationDocument } from "#/settings/shared/EditOrganization.generated";

export const useEditOrganizationMutation = () => useZLMutation(EditOrganizationDocument)[0];
