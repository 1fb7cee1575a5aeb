import type { IncomingMessage, ServerResponse } from "node:http";
import type { World } from "../World";
import { HttpError } from "../http/HttpError";
import { meetFault } from "../http/meetFault";
import { bearer, originOf, readJson, sendJson } from "../http/messages";
import { noteRequest } from "../http/noteRequest";
import { RestCall, type RestHandler } from "./RestCall";
import { showSharedWorkOrder, validateInviteLink } from "./inviteLinks";
import { joinSamlOrganizations, listSamlOrganizations, verifySaml } from "./saml";
import { chooseSignUp, requestCode, signOut, signUp, verifyCode } from "./signIn";
import { listWorkstationUsers, sendPin, signInWithPin } from "./workstation";

const handlers: Record<string, RestHandler> = {
  "POST code/signin": requestCode,
  "POST code/verify": verifyCode,
  "POST code/signup": signUp,
  "POST auth/logout": signOut,
  "GET rest/v1/onboardingsignupinitialize": chooseSignUp,
  "POST inviteLink/validate": validateInviteLink,
  "POST wosnapshot": showSharedWorkOrder,
  "POST saml/verify": verifySaml,
  "POST saml/joinorgs": joinSamlOrganizations,
  "POST saml/getorgs": listSamlOrganizations,
  "GET workstation/users": listWorkstationUsers,
  "POST workstation/signin": signInWithPin,
  "POST workstation/sendpin": sendPin,
};

/** The JSON calls beside GraphQL, by their path under the API root. */
export async function handleRest(
  world: World,
  path: string,
  url: URL,
  request: IncomingMessage,
  response: ServerResponse,
): Promise<void> {
  const fields = request.method === "GET" ? Object.fromEntries(url.searchParams) : await readJson(request);
  noteRequest(world, request, fields);
  if (!(await meetFault(world, path, request))) return;
  const handler = handlers[`${request.method} ${path}`];
  if (!handler) throw new HttpError(404, "There is no such call.");
  sendJson(response, handler(new RestCall(world, fields, bearer(request), originOf(request))));
}
