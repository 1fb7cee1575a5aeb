import { getEndpoints } from "#/config/endpoints";
import { jsonFetch } from "#/data/rest/jsonFetch";

/** The parts of a WebFinger document that name a person's identity provider. */
interface WebFinger {
  links?: {
    titles?: { und?: string };
    properties?: { "okta:idp:type"?: string; "okta:idp:id"?: string };
  }[];
}

/** The identity provider of the organization behind an e-mail address; null if it has none. */
export async function findIdentityProvider(email: string): Promise<{ id: string; name: string } | null> {
  const { links } = await jsonFetch<WebFinger>(`${getEndpoints().oktaBaseUrl}/.well-known/webfinger`, {
    query: { resource: `okta:acct:${email}` },
  });
  const { properties, titles } = links?.[0] ?? {};
  const type = properties?.["okta:idp:type"];
  if (!type || type === "OKTA") return null;
  return { id: properties["okta:idp:id"] ?? "", name: titles?.und ?? "" };
}
