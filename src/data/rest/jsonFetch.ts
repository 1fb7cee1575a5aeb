import { HTTPError } from "#/data/rest/HTTPError";
import { type Query, toQueryString } from "#/data/rest/toQueryString";
import { fetchInTime } from "#/platform/network/fetchInTime";

export interface JsonRequest {
  method?: string;
  /** Sent as the JSON body. */
  data?: object;
  query?: Query;
  headers?: Record<string, string>;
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
  const body = await response.text();
  if (!response.ok) throw new HTTPError(body, response);
  return JSON.parse(body);
}
