import { isRefusal } from "#/data/errors/Refusal";
import { isHTTPError } from "#/data/rest/HTTPError";

/** Whether the service refuses an invitation for good. Nobody need be signed in for it: "unauthorized" means the link. */
export const isDeadLink = (error: unknown): boolean => isRefusal(error) || isHTTPError(error, 401);
