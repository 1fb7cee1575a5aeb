import type { GraphQLFieldResolver } from "graphql";
import type { Context } from "../Context";
import type { Rights } from "../rules/rights";

/** The service refuses what was asked, and says why. */
export class Refusal extends Error {
  constructor(
    message: string,
    readonly fieldPath: string | null = null,
    readonly fieldValue: string | null = null,
  ) {
    super(message);
  }
}

export function refuse(message: string, fieldPath?: string, fieldValue?: string): never {
  throw new Refusal(message, fieldPath, fieldValue);
}

export const NOT_ALLOWED = "You are not allowed to do this.";

/** The input names an organization that the person has left since: where they work now, nobody wants it. */
function isMeantForElsewhere(args: unknown, { organizationId }: Context): boolean {
  const named: unknown = Object(Object(args).input).organizationId;
  return typeof named === "number" && named !== organizationId;
}

/**
 * Every mutation runs in here: it is refused to those without the right, a refusal undoes what was written so far, and
 * what was written goes into the change log.
 */
export const mutation =
  <Args>(
    isAllowed: (rights: Rights, context: Context) => boolean,
    run: (args: Args, context: Context) => Record<string, unknown> | void,
  ): GraphQLFieldResolver<unknown, Context, Args> =>
  (_, args, context, { fieldName }) => {
    const { db, world, userId } = context;
    // What tests have written directly is no part of this mutation, and isn't undone with it.
    for (const table of db.tables) table.take();
    try {
      if (context.refusal !== null) refuse(context.refusal);
      if (!isAllowed(context.rights, context) || isMeantForElsewhere(args, context)) refuse(NOT_ALLOWED);
      const result = run(args, context);
      world.changes.commit({ at: context.now(), operation: fieldName, actorId: userId });
      return { success: true, ...result };
    } catch (error) {
      for (const table of db.tables) table.undo();
      if (!(error instanceof Refusal)) throw error;
      const { message, fieldPath, fieldValue } = error;
      return { success: false, errors: [{ error: message, fieldPath, fieldValue }] };
    }
  };

export const everybody = (): boolean => true;
export const admins = (_: Rights, context: Context): boolean => context.membership?.role === "ADMIN";
