import { withTimeLimit } from "#/platform/runtime/withTimeLimit";

const DEADLINE = 60_000;

/** Fails where the answer takes a minute: others wait in line. */
export const withDeadline = <Answer>(request: Promise<Answer>): Promise<Answer> =>
  withTimeLimit(request, DEADLINE);
