import { defaultError } from "#/data/errors/logErrorAndGetMessage";

/** The `errors` of a mutation that the service refused. */
export type MutationErrors = readonly { error?: string | null }[] | null | undefined;

const getTexts = (errors: MutationErrors): string[] => errors?.flatMap(({ error }) => error || []) ?? [];

/** One text for each error; at least one, since a refusal without a reason still has to be told. */
export function extractGraphqlErrors(errors: MutationErrors): string[] {
  const texts = getTexts(errors);
  return texts.length > 0 ? texts : [defaultError.error];
}

export const graphqlErrorsToString = (errors: MutationErrors, fallback = defaultError.error): string =>
  getTexts(errors).join(", ") || fallback;
