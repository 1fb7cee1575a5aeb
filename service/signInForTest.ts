/*
 * Signs in with the one-time code over HTTP and returns the token with two ways to use it. ask
 * builds on post and parses the answer, leaving GraphQL errors in it for the test to check, while
 * post gives the raw response.
 */
import type { Service } from "./startService";

interface Answer<Data> {
  data?: Data | null;
  errors?: { message: string }[];
  extensions?: Record<string, unknown>;
}

/** A client of a service that runs in the same process, signed in as one of its people. */
export async function signInForTest({ url, code }: Service, credential: string) {
  const verified = await fetch(`${url}/api/code/verify`, {
    method: "POST",
    body: JSON.stringify({ credential, code, deviceId: "test" }),
  });
  const { token } = await verified.json();

  // Strings go out untouched, so tests can send broken JSON. The caller's headers come last and
  // win.
  const post = (body: unknown, headers: Record<string, string> = {}) =>
    fetch(`${url}/api/graphql`, {
      method: "POST",
      headers: { authorization: `Bearer ${token.key}`, ...headers },
      body: typeof body === "string" ? body : JSON.stringify(body),
    });

  return {
    token: String(token.key),
    post,
    async ask<Data = unknown>(
      query: string,
      variables: Record<string, unknown> = {},
      organizationId?: number,
    ): Promise<Answer<Data>> {
      // An id of 0 counts as none, so no header is sent.
      const answer = organizationId
        ? post({ query, variables }, { "x-organization-id": String(organizationId) })
        : post({ query, variables });
      return (await answer).json();
    },
  };
}
