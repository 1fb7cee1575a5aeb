import type { IncomingMessage, ServerResponse } from "node:http";
import type { World } from "../World";
import { findByCredential, normalize } from "../rest/signIn";
import { HttpError } from "./HttpError";
import { bearer, originOf, readBody, sendJson } from "./messages";

const SERVER = "oauth2/default";
const APP_SCHEME = "com.pellam.zelmorant:";
const FORM_LIMIT = 100_000;

/** Whose people sign in through this provider. */
const DOMAIN = "@tidewater.example";

/** By it the provider knows who has signed in with this browser, whatever the app does. */
const COOKIE = "directory";

const readForm = async (request: IncomingMessage) =>
  new URLSearchParams((await readBody(request, FORM_LIMIT)).toString("utf8"));

/** OpenID Connect with authorization codes and PKCE, and the discovery of a person's provider. */
export async function handleIdentity(
  world: World,
  path: string,
  url: URL,
  request: IncomingMessage,
  response: ServerResponse,
): Promise<void> {
  const origin = originOf(request);
  const issuer = `${origin}/identity/${SERVER}`;
  switch (`${request.method} ${path}`) {
    case `GET ${SERVER}/.well-known/openid-configuration`:
      return sendJson(response, {
        issuer,
        authorization_endpoint: `${issuer}/v1/authorize`,
        token_endpoint: `${issuer}/v1/token`,
        revocation_endpoint: `${issuer}/v1/revoke`,
        userinfo_endpoint: `${issuer}/v1/userinfo`,
        end_session_endpoint: `${issuer}/v1/logout`,
        jwks_uri: `${issuer}/v1/keys`,
        response_types_supported: ["code"],
        grant_types_supported: ["authorization_code", "refresh_token"],
        subject_types_supported: ["public"],
        id_token_signing_alg_values_supported: ["ES256"],
        code_challenge_methods_supported: ["S256"],
        scopes_supported: ["openid", "profile", "email", "offline_access"],
      });
    case "GET .well-known/webfinger":
      return sendJson(response, discover(url.searchParams.get("resource") ?? ""));
    case `GET ${SERVER}/v1/keys`:
      return sendJson(response, { keys: [world.identity.publicKey] });
    case `GET ${SERVER}/v1/authorize`: {
      const target = checkRedirect(url.searchParams, origin);
      const known = new RegExp(`\\b${COOKIE}=([^;]+)`).exec(request.headers.cookie ?? "")?.[1];
      if (!known || url.searchParams.get("prompt") === "login") return sendPage(response, url.searchParams);
      return sendBack(world, response, url.searchParams, target, decodeURIComponent(known));
    }
    case `POST ${SERVER}/v1/authorize`: {
      const form = await readForm(request);
      const target = checkRedirect(form, origin);
      const email = normalize(form.get("email") ?? "");
      if (!email.endsWith(DOMAIN)) return sendPage(response, form, "This is no address of the company.");
      return sendBack(world, response, form, target, email);
    }
    case `POST ${SERVER}/v1/token`:
      return sendJson(response, issueTokens(world, await readForm(request), issuer));
    case `POST ${SERVER}/v1/revoke`: {
      const token = (await readForm(request)).get("token") ?? "";
      world.identity.revoke(token);
      world.sessions.close(token);
      response.writeHead(200, { "content-length": 0 }).end();
      return;
    }
    case `GET ${SERVER}/v1/userinfo`: {
      const email = world.identity.email(bearer(request));
      if (!email) throw new HttpError(401, "The token is not valid.");
      return sendJson(response, { sub: email, email });
    }
    case `GET ${SERVER}/v1/logout`: {
      const target = url.searchParams.get("post_logout_redirect_uri");
      if (!target || !isOurs(target, origin)) throw new HttpError(400, "This address is not registered.");
      response.writeHead(302, { location: target }).end();
      return;
    }
    default:
      throw new HttpError(404, "There is nothing here.");
  }
}

const isOurs = (address: string, origin: string) =>
  address.startsWith(APP_SCHEME) || address === origin || address.startsWith(`${origin}/`);

/** Codes go to the app alone. */
function checkRedirect(parameters: URLSearchParams, origin: string): string {
  const target = parameters.get("redirect_uri") ?? "";
  if (!isOurs(target, origin)) throw new HttpError(400, "This address is not registered.");
  if (parameters.get("code_challenge_method") !== "S256") throw new HttpError(400, "PKCE is required.");
  return target;
}

/** Returns the person to the app with a code. */
function sendBack(
  world: World,
  response: ServerResponse,
  parameters: URLSearchParams,
  target: string,
  email: string,
): void {
  const code = world.identity.grant({
    email,
    challenge: parameters.get("code_challenge") ?? "",
    redirectUri: target,
    nonce: parameters.get("nonce"),
  });
  const answer = new URLSearchParams({ code, state: parameters.get("state") ?? "" });
  response
    .writeHead(302, {
      location: `${target}${target.includes("?") ? "&" : "?"}${answer}`,
      "set-cookie": `${COOKIE}=${encodeURIComponent(email)}; Path=/identity; HttpOnly; SameSite=Lax`,
    })
    .end();
}

function issueTokens(world: World, form: URLSearchParams, issuer: string) {
  const { identity } = world;
  const isRefresh = form.get("grant_type") === "refresh_token";
  const grant = isRefresh
    ? { email: identity.takeRefreshToken(form.get("refresh_token") ?? ""), nonce: null }
    : identity.redeem(
        form.get("code") ?? "",
        form.get("code_verifier") ?? "",
        form.get("redirect_uri") ?? "",
      );
  if (!grant?.email) throw new HttpError(400, "invalid_grant");
  const now = world.clock.now();
  const tokens = identity.issue(grant.email, issuer, form.get("client_id") ?? "", grant.nonce, now);
  const user = findByCredential(world, grant.email);
  if (user) world.sessions.open(user.id, null, tokens.access_token);
  return tokens;
}

function discover(resource: string) {
  const isExternal = resource.toLowerCase().endsWith(DOMAIN);
  return {
    subject: resource,
    links: [
      {
        rel: "okta:idp",
        titles: { und: isExternal ? "Tidewater Directory" : "Identity" },
        properties: isExternal
          ? { "okta:idp:type": "SAML2", "okta:idp:id": "tidewater-directory" }
          : { "okta:idp:type": "OKTA" },
      },
    ],
  };
}

const escape = (text: string) => text.replace(/[&<>"']/g, (letter) => `&#${letter.charCodeAt(0)};`);

function sendPage(response: ServerResponse, parameters: URLSearchParams, error = ""): void {
  const email = parameters.get("email") ?? parameters.get("login_hint") ?? "";
  const hidden = [...parameters]
    .filter(([name]) => name !== "email")
    .map(([name, value]) => `<input type="hidden" name="${escape(name)}" value="${escape(value)}">`)
    .join("");
  const content = Buffer.from(`<!doctype html><html lang="en"><meta charset="utf-8">
<meta name="viewport" content="width=device-width"><title>Tidewater Directory</title>
<style>body{font:17px sans-serif;background:#eef2f4;display:grid;place-items:center;min-height:90vh;margin:0}
form{background:#fff;padding:32px;border-radius:12px;width:min(320px,80vw);display:grid;gap:14px}
input,button{font:inherit;padding:12px;border-radius:8px;border:1px solid #9fb0ba}button{background:#14566e;color:#fff}
p{color:#b3261e;margin:0}h1{font-size:22px;margin:0}</style>
<form method="post"><h1>Tidewater Directory</h1><label for="email">Company email address</label>
<input id="email" name="email" type="email" required autofocus value="${escape(email)}">
${error && `<p role="alert">${escape(error)}</p>`}${hidden}<button>Sign in</button></form></html>`);
  response.writeHead(200, { "content-type": "text/html; charset=utf-8", "content-length": content.length });
  response.end(content);
}
