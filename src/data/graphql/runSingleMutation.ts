import { CombinedGraphQLErrors, type ErrorLike } from "@apollo/client";
import { extractGraphqlErrors, type MutationErrors } from "#/data/errors/graphqlErrors";
import { defaultError, logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { getFailedOperation } from "#/data/graphql/failedOperations";
import { ownChanges } from "#/data/graphql/ownChanges";

/** What the service did: the record that the mutation answers with. */
type ResponseOf<Data> = NonNullable<Data[Exclude<keyof Data, "__typename">]>;

export type MutationRun<Response> =
  | { success: true; data: Response }
  | {
      success: false;
      /** The text to show. */
      errorMessage: string;
      /** Everything that is wrong; empty where nobody knows. */
      errors: string[];
      /** The answer, where it was a refusal: its `errors` name their fields. */
      refusal?: Response;
    };

interface Options<Response> {
  /** Shown where the reason isn't known. */
  defaultError?: string;
  /** For answers that have no `success`, or whose entity the caller needs: without this field they are failures. */
  requires?: keyof Response;
  onError?: (message: string) => void;
  onSuccess?: (response: Response) => void;
}

interface MutationResult<Data> {
  data?: Data | null;
  error?: ErrorLike;
}

/** Waits for a mutation and tells in one form how it went. Never fails. */
export async function runSingleMutation<Data extends object>(
  pending: Promise<MutationResult<Data>>,
  options: Options<ResponseOf<Data>> = {},
): Promise<MutationRun<ResponseOf<Data>>> {
  const run = await getRun(pending, options.requires);
  if (run.success) {
    ownChanges.call();
    options.onSuccess?.(run.data);
    return run;
  }
  const isUnknown = run.errorMessage === defaultError.error;
  const errorMessage = (isUnknown && options.defaultError) || run.errorMessage;
  options.onError?.(errorMessage);
  return { ...run, errorMessage };
}

const isRefusal = (response: unknown): response is { success: false; errors?: MutationErrors } =>
  typeof response === "object" && response !== null && "success" in response && !response.success;

const failure = (errors: string[]) =>
  ({ success: false, errorMessage: errors[0] ?? defaultError.error, errors }) as const;

/** A mutation asks for one field. */
const getResponse = <Data extends object>(data: Data): ResponseOf<Data> | undefined =>
  Object.entries(data).find(([field]) => field !== "__typename")?.[1];

async function getRun<Data extends object>(
  pending: Promise<MutationResult<Data>>,
  requires?: keyof ResponseOf<Data>,
): Promise<MutationRun<ResponseOf<Data>>> {
  try {
    const { data, error } = await pending;
    if (CombinedGraphQLErrors.is(error)) return failure(error.errors.map(({ message }) => message));
    if (error) throw error;
    const response = data && getResponse(data);
    if (!response) return failure([]);
    if (isRefusal(response)) return { ...failure(extractGraphqlErrors(response.errors)), refusal: response };
    if (requires && (response[requires] ?? null) === null) return failure([]);
    return { success: true, data: response };
  } catch (error) {
    return failure([logErrorAndGetMessage(error, getFailedOperation(error))]);
  }
}
