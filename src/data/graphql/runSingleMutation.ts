import { CombinedGraphQLErrors, type ErrorLike } from "@apollo/client";
import { extractGraphqlErrors, type MutationErrors } from "#/data/errors/graphqlErrors";
import { Overtaken } from "#/data/errors/errorKinds";
import { defaultError, logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { showMutationFailure } from "#/data/errors/showMutationFailure";
import { getFailedOperation } from "#/data/graphql/failedOperations";
import { noteUntilAnswered } from "#/data/graphql/late/cutOff";
import { ownChanges } from "#/data/graphql/ownChanges";
import { rememberScreen } from "#/data/graphql/whereabouts";
import { refetchShown } from "#/data/graphql/refetchShown";
import { watchSession } from "#/data/session";
import { callSoon } from "#/platform/device/callSoon";

/** What the service did: the record that the mutation answers with. */
type ResponseOf<Data> = NonNullable<Data[Exclude<keyof Data, "__typename">]>;

export interface MutationFailure<Response> {
  success: false;
  /** The text to show. */
  errorMessage: string;
  /** Given where nothing has failed: see `Overtaken`. */
  title?: string;
  /** Everything that is wrong; empty where nobody knows. */
  errors: string[];
  /** The answer, where it was a refusal: its `errors` name their fields. */
  refusal?: Response;
  /** No answer came. The service may have done it all the same. */
  isUnanswered?: true;
}

export type MutationRun<Response> = { success: true; data: Response } | MutationFailure<Response>;

/** How a failure is told where an alert won't do; null where nobody is told. */
export type OnError<Response = unknown> = ((failure: MutationFailure<Response>) => void) | null;

interface Options<Response> {
  /** Shown where the reason isn't known. */
  defaultError?: string;
  /** For answers that have no `success`, or whose entity the caller needs: without this field they are failures. */
  requires?: keyof Response;
  onError?: OnError<Response>;
  onSuccess?: (response: Response) => void;
  /** If the app ends before the answer, the person loses nothing: it is sent again by itself, or is no work of theirs. */
  mayBeCutOff?: boolean;
  /** A report doesn't wait for another one, and sees to the comments itself. */
  delaysNoReport?: boolean;
  /** The work order whose "Done" waits for this: then it takes no more. */
  addsTo?: number;
  /** For what was asked for on an earlier screen. */
  withScreen?: (text: string) => string;
}

interface MutationResult<Data> {
  data?: Data | null;
  error?: ErrorLike;
}

interface Run {
  answer: Promise<{ success: boolean }>;
  isSignedIn: () => boolean;
  delaysNoReport?: boolean;
  addsTo?: number;
}

const underWay = new Set<Run>();

/** Resolves whether all that the person has changed has worked, once it is answered, and `uploads` have ended. */
export async function waitForChanges({
  isReport = false,
  uploads,
}: { isReport?: boolean; uploads?: Promise<void> } = {}): Promise<boolean> {
  const runs = [...underWay].flatMap((run) =>
    run.isSignedIn() && !(isReport && run.delaysNoReport) ? run.answer : [],
  );
  if (runs.length === 0 && !uploads) return true;
  if (!(await Promise.all(runs)).every(({ success }) => success)) return false;
  await uploads;
  // What waited for these leaves now, as "Done" does for the last answer to a procedure.
  await new Promise<void>((resolve) => void callSoon(resolve, 100));
  return waitForChanges({ isReport });
}

/** For what sends one request after another: a sign-out would break it off between two of them. */
export function countAsChange<Result>(work: Promise<Result>): Promise<Result> {
  const answer = work.then(() => ({ success: true }));
  const run = { answer, isSignedIn: watchSession(), delaysNoReport: true };
  underWay.add(run);
  return work.finally(() => underWay.delete(run));
}

/** Resolves whether all that the person is adding to the work order has worked, once it is answered. */
export async function whenAdded(workOrderId: number): Promise<boolean> {
  const runs = [...underWay].filter(({ addsTo, isSignedIn }) => addsTo === workOrderId && isSignedIn());
  if (runs.length === 0) return true;
  const answers = await Promise.all(runs.map(({ answer }) => answer));
  // The person may have added more meanwhile.
  return answers.every(({ success }) => success) && whenAdded(workOrderId);
}

/** Waits for a mutation, tells the person if it fails, and its caller how it went. Never fails. */
export async function runSingleMutation<Data extends object>(
  pending: Promise<MutationResult<Data>>,
  options: Options<ResponseOf<Data>> = {},
): Promise<MutationRun<ResponseOf<Data>>> {
  const { onError = showMutationFailure, withScreen = rememberScreen() } = options;
  const answer = getRun(pending, options.requires);
  const { delaysNoReport, addsTo } = options;
  const current = { answer, isSignedIn: watchSession(), delaysNoReport, addsTo };
  underWay.add(current);
  const run = await (options.mayBeCutOff ? answer : noteUntilAnswered(answer));
  underWay.delete(current);
  if (run.success) {
    ownChanges.call();
    options.onSuccess?.(run.data);
    return run;
  }
  const isUnknown = run.errorMessage === defaultError.error;
  const { errorMessage, errors } =
    isUnknown && options.defaultError ? { errorMessage: options.defaultError, errors: [] } : run;
  // Whoever has gone on to another screen meanwhile must also read what has failed.
  const failure = { ...run, errorMessage: withScreen(errorMessage), errors: errors.map(withScreen) };
  onError?.(failure);
  // The person looks at what they wanted to change: the service may have done it all the same, or somebody has deleted it.
  if (onError) void refetchShown();
  return failure;
}

const isRefusal = (response: unknown): response is { success: false; errors?: MutationErrors } =>
  typeof response === "object" && response !== null && "success" in response && !response.success;

const fail = (errors: string[]) =>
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
    if (CombinedGraphQLErrors.is(error)) return fail(error.errors.map(({ message }) => message));
    if (error) throw error;
    const response = data && getResponse(data);
    if (!response) return fail([]);
    if (isRefusal(response)) return { ...fail(extractGraphqlErrors(response.errors)), refusal: response };
    if (requires && (response[requires] ?? null) === null) return fail([]);
    return { success: true, data: response };
  } catch (error) {
    if (error instanceof Overtaken) return { ...fail([error.message]), title: error.title };
    return { ...fail([logErrorAndGetMessage(error, getFailedOperation(error))]), isUnanswered: true };
  }
}
