import { useZLMutation } from "#/data/graphql/useZLMutation";
import { MarkEntityReadDocument } from "#/messaging/shared/MarkEntityRead.generated";

/** Tells the service up to which moment the person has seen something. */
export const useMarkEntityReadMutation = () => useZLMutation(MarkEntityReadDocument)[0];
