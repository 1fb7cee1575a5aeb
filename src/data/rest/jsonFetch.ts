import { fetchInTime } from "#/data/rest/fetchInTime";
import { HTTPError } from "#/data/rest/HTTPError";
import { type Query, toQueryString } from "#/data/rest/toQueryString";

export interface JsonRequest {
  method?: string;
  /** Sent as the JSON body. */
  data?: object;
  query?: Query;
  headers?: Record<string, string>;
}

async function parseResponse<Answer>(response: Response): Promise<Answer> {
  if (!response.ok) throw new HTTPError(await response.text(), response);
  return response.json();
}

/** Asks an absolute address. Any answer outside 2xx is an `HTTPError`. */
export async function jsonFetch<Answer>(
  url: string,
  { method, data, query, headers }: JsonRequest = {},
): Promise<Answer> {
  const response = await fetchInTime(query ? url + toQueryString(query) : url, {
    method,
    body: data && JSON.stringify(data),
    headers: { "Content-Type": "application/json", ...headers },
    credentials: "same-origin",
  });
  return parseResponse<Answer>(response);
}
