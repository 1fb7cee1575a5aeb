import { randomUUID } from "node:crypto";
import { membershipOf } from "../Context";
import type { World } from "../World";
import { HttpError } from "../http/HttpError";
import { isRecord } from "../http/messages";
import { addMember, blankUser } from "../data/newRows";
import type { RestCall } from "./RestCall";
import { authResponse } from "./authResponse";
import { openSession } from "./openSession";
import { findByCredential } from "./signIn";

function emailOf(world: World, token: string): string {
  const email = world.identity.email(token);
  if (!email) throw new HttpError(401, "The identity provider doesn't know this session.");
  return email;
}

/** The organizations that sign people in through the provider and that the person isn't in. */
function possibleOrganizations({ world, origin }: RestCall, userId: number | null) {
  return [...world.db.organizations.all()]
    .filter(({ id }) => userId === null || !membershipOf(world.db, userId, id))
    .map(({ id, name, img }) => ({ id, name, img: img ? origin + img : null }));
}

export function verifySaml(call: RestCall) {
  const { world, origin } = call;
  const token = call.required("token");
  const user = findByCredential(world, emailOf(world, token));
  const organizations = possibleOrganizations(call, user?.id ?? null);
  const authTokenUuid = randomUUID();
  if (!user || world.db.membershipsOfUser.get(user.id).length === 0) {
    return { step: "SIGNUP", authTokenUuid, possibleOrganizations: organizations, organization: null };
  }
  openSession(world, user.id, null, token);
  return {
    ...authResponse(world, user.id, token, { origin }),
    authTokenUuid,
    possibleOrganizations: organizations,
  };
}

export function joinSamlOrganizations(call: RestCall) {
  const { world, origin } = call;
  const { db } = world;
  const token = call.required("token");
  const email = emailOf(world, token);
  const chosen = call.value("organizationsToJoin");
  const ids = (Array.isArray(chosen) ? chosen : []).flatMap((item: unknown) =>
    isRecord(item) && typeof item.id === "number" && db.organizations.get(item.id) ? [item.id] : [],
  );
  const [first] = ids;
  if (first === undefined) throw new HttpError(400, "Please select an organization.");
  const at = world.clock.iso();
  const user =
    findByCredential(world, email) ??
    db.users.write({
      ...blankUser(db.nextId(), first, at),
      firstName: email.split("@")[0] ?? email,
      email,
      authType: "SAML",
      verifiedEmail: "VERIFIED",
    });
  for (const id of ids) if (!membershipOf(db, user.id, id)) addMember(db, id, user.id, "MEMBER", at);
  world.changes.commit({ at, operation: "joinOrganizations", actorId: user.id });
  openSession(world, user.id, null, token);
  return authResponse(world, user.id, token, { origin, organizationId: first });
}

export function listSamlOrganizations(call: RestCall) {
  const email = emailOf(call.world, call.required("token"));
  return {
    possibleOrganizations: possibleOrganizations(call, findByCredential(call.world, email)?.id ?? null),
  };
}
