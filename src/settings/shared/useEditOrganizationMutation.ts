import { saveInTurn } from "#/data/graphql/late/sendInTurn";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { EditOrganizationDocument } from "#/settings/shared/EditOrganization.generated";

export const useEditOrganizationMutation = () => saveInTurn(useZLMutation(EditOrganizationDocument));
