import { defaultError } from "#/data/errors/logErrorAndGetMessage";

/** The `errors` of a mutation that the service refused. */
export type MutationErrors = readonly { error?: string | null }[] | null | undefined;

/** One text for each error; at least one, since a refusal without a reason still has to be told. */
export function extractGraphqlErrors(errors: MutationErrors): string[] {
  const texts = errors?.flatMap(({ error }) => error || []) ?? [];
  return texts.length > 0 ? texts : [defaultError.error];
}
