import { useMutation } from "@apollo/client/react";
import { EditUserPropertiesDocument } from "#/settings/shared/EditUserProperties.generated";

/** Unlike `useZLMutation`, it also sends in offline mode: these properties aren't part of the work that is put off. */
export const useEditUserPropertiesMutation = () => useMutation(EditUserPropertiesDocument)[0];
