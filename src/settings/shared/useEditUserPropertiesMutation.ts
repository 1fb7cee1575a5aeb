import { useMutation } from "@apollo/client/react";
import { EditUserPropertiesDocument } from "#/settings/shared/EditUserProperties.generated";

/** Sent also in offline mode: these properties belong to the person, not to their work. */
export const useEditUserPropertiesMutation = () => useMutation(EditUserPropertiesDocument)[0];
