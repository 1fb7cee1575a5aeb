import type { ApolloClient, OperationVariables, TypedDocumentNode } from "@apollo/client";
import { useMutation } from "@apollo/client/react";
import { useState } from "react";
import { offlineUserErrorMessage } from "#/data/errors/errorKinds";
import { countSignOuts } from "#/data/graphql/client";
import { getCurrentOrganizationId } from "#/data/graphql/currentOrganization";
import { watchOrganization } from "#/data/session";
import { useIsOffline } from "#/data/store/offlineSettings";
import { logger } from "#/outside/logger";

async function refuseOffline(): Promise<never> {
  const error = new Error(offlineUserErrorMessage);
  logger.warn(offlineUserErrorMessage, { stack: error.stack });
  throw error;
}

async function refuseLate(): Promise<never> {
  throw new Error("The session to which this change belongs has ended.");
}

/** The client's hook without its overloads and conditions, which can't be called with a type parameter. */
const useClientMutation: <Data, Variables extends OperationVariables>(
  mutation: TypedDocumentNode<Data, Variables>,
  options?: useMutation.Options<Data, Variables>,
) => [
  mutate: (
    options: useMutation.MutationFunctionOptions<Data, Variables>,
  ) => Promise<ApolloClient.MutateResult<Data>>,
  result: useMutation.Result<Data>,
] = useMutation;

/**
 * The function that sends the mutation, and its state. It refuses in offline mode, and on screens from before a
 * sign-out: one may have waited for an upload, and must not send under the next person's name. `update` runs only while
 * the person and the organization are the same.
 */
export function useZLMutation<Data, Variables extends OperationVariables>(
  mutation: TypedDocumentNode<Data, Variables>,
  options?: useMutation.Options<Data, Variables>,
): useMutation.ResultTuple<Data, Variables> {
  const isOffline = useIsOffline();
  const [session] = useState(countSignOuts);
  const [mutate, result] = useClientMutation(mutation, options);
  const send = (given?: useMutation.MutationFunctionOptions<Data, Variables>) => {
    if (session !== countSignOuts()) return refuseLate();
    const isStillHere = watchOrganization(getCurrentOrganizationId());
    const update = given?.update ?? options?.update;
    return mutate({ ...given, update: update && ((...answer) => isStillHere() && update(...answer)) });
  };
  return [isOffline ? refuseOffline : send, result];
}
