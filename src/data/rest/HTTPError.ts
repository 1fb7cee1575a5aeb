/** The body as JSON; one that isn't JSON counts as the text of the error. */
function tryParseErrorBody(body: string): unknown {
  try {
    return JSON.parse(body);
  } catch {
    return { error: body };
  }
}

function getErrorText(body: unknown): string {
  const isRecord = typeof body === "object" && body !== null;
  const text = isRecord && "error" in body && typeof body.error === "string" ? body.error : "";
  // A web page comes from a gateway in front of the service.
  return /^\s*</.test(text) ? "" : text;
}

/** The service's refusal of a REST call. Its message is meant for the person who made the call. */
export class HTTPError extends Error {
  override readonly name = "HTTPError";
  readonly status: number;
  readonly responseBody: unknown;

  constructor(body: string, response: Pick<Response, "status" | "statusText">) {
    const responseBody = tryParseErrorBody(body);
    super(getErrorText(responseBody) || response.statusText);
    this.status = response.status;
    this.responseBody = responseBody;
  }
}

export const isHTTPError = (value: unknown, status?: number): value is HTTPError =>
  value instanceof HTTPError && (status === undefined || value.status === status);
