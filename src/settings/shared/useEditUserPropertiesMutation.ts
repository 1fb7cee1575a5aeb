import { useMutation } from "@apollo/client/react";
import { saveInTurn } from "#/data/graphql/late/sendInTurn";
import { EditUserPropertiesDocument } from "#/settings/shared/EditUserProperties.generated";

/** Unlike `useZLMutation`, it also sends in offline mode: these properties aren't part of the work that is put off. */
export const useEditUserPropertiesMutation = () => saveInTurn(useMutation(EditUserPropertiesDocument));
