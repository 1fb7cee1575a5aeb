import type { OperationVariables, TypedDocumentNode } from "@apollo/client";
import { useMutation } from "@apollo/client/react";
import { offlineUserErrorMessage } from "#/data/errors/errorKinds";
import { noteFailure } from "#/data/graphql/failedOperations";
import { useIsOffline } from "#/data/store/offlineSettings";
import { logger } from "#/outside/logger";

async function refuseOffline(): Promise<never> {
  const error = new Error(offlineUserErrorMessage);
  logger.warn(offlineUserErrorMessage, { stack: error.stack });
  throw error;
}

/** The client's hook without its overloads, which can't be called with a type parameter. */
const useClientMutation: <Data, Variables extends OperationVariables>(
  mutation: TypedDocumentNode<Data, Variables>,
  options?: useMutation.Options<Data, Variables>,
) => useMutation.ResultTuple<Data, Variables> = useMutation;

/** The function that sends the mutation, and its state. It refuses in offline mode. */
export function useZLMutation<Data, Variables extends OperationVariables>(
  mutation: TypedDocumentNode<Data, Variables>,
  options?: useMutation.Options<Data, Variables>,
): useMutation.ResultTuple<Data, Variables> {
  const isOffline = useIsOffline();
  const [mutate, result] = useClientMutation(mutation, options);
  const send: typeof mutate = (...given) => noteFailure(mutation, mutate(...given));
  return [isOffline ? refuseOffline : send, result];
}
