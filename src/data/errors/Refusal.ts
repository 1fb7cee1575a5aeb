import { isHTTPError } from "#/data/rest/HTTPError";

/** The service doesn't take something for what it holds. Sent again, it would be refused again. */
export class Refusal extends Error {}

/** These say that the service may take it another time. */
const TEMPORARY = [401, 408, 429];

export const isRefusalStatus = (status: number): boolean =>
  status >= 400 && status < 500 && !TEMPORARY.includes(status);

export const isRefusal = (error: unknown): error is Error =>
  error instanceof Refusal || (isHTTPError(error) && isRefusalStatus(error.status));
