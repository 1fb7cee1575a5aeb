import { blankUser } from "../data/newRows";
import type { UserRow } from "../data/rows";
import { HttpError } from "../http/HttpError";
import type { World } from "../World";
import { isEmailAddress } from "../rules/emailAddress";
import type { RestCall } from "./RestCall";
import { authResponse } from "./authResponse";
import { openSession } from "./openSession";
import { joinByLink } from "./inviteLinks";

/** The one-time code that always works. */
export const CODE = "123456";

/** Whether it is meant as one: else it is a phone number. */
const isEmail = (credential: string) => credential.includes("@");

/** As stored: e-mail addresses in lower case, phone numbers as "+" and digits. */
export const normalize = (credential: string): string =>
  isEmail(credential) ? credential.trim().toLowerCase() : credential.replace(/[^+\d]/g, "");

export const findByCredential = (world: World, credential: string): UserRow | undefined =>
  world.db.usersByCredential.get(normalize(credential))[0];

export function requestCode(call: RestCall) {
  const credential = normalize(call.required("credential"));
  const isValid = isEmail(credential) ? isEmailAddress(credential) : /^\+\d{7,15}$/.test(credential);
  if (!isValid) throw new HttpError(400, "This is no valid phone number or email address.");
  const user = findByCredential(call.world, credential);
  if (user?.authType === "SAML") return { type: "SAML", credential, idpId: "tidewater-directory" };
  return {
    type: isEmail(credential) ? "EMAIL" : "PHONE_NUMBER",
    credential,
    codeLength: CODE.length,
    user: user && { id: user.id, firstName: user.firstName },
  };
}

export function verifyCode(call: RestCall) {
  const { world, origin } = call;
  const credential = normalize(call.required("credential"));
  if (call.text("code") !== CODE) throw new HttpError(401, "This code is wrong. Please try again.");
  const user = findByCredential(world, credential);
  if (!user) {
    return {
      step: "SIGNUP",
      token: { key: world.sessions.rememberVerified(credential) },
      organization: null,
    };
  }
  const token = openSession(world, user.id, call.text("deviceId") || null);
  const link = joinByLink(world, user.id, call.text("inviteLinkToken"));
  if (link) {
    const step = `INVITED_USER_${JOINING[link.type]}_FLOW`;
    return authResponse(world, user.id, token, { origin, step, organizationId: link.organizationId });
  }
  const step = world.db.membershipsOfUser.get(user.id).length > 0 ? "AUTH" : "CREATE_ORGANIZATION";
  return authResponse(world, user.id, token, { origin, step });
}

/** What people who come by a link do first. */
const JOINING = {
  ORGANIZATION_INVITE_LINK: "JOIN_ORGANIZATION",
  WORK_ORDER_INVITE_LINK: "ASSIGN_WORK_ORDER",
};

/** An account for a credential that a code has verified. */
export function signUp(call: RestCall) {
  const { world, origin } = call;
  const proof = call.text("verifiedCredentials");
  const verified = world.sessions.verifiedCredential(proof);
  if (!verified) throw new HttpError(400, "Your code has expired. Please ask for a new one.");
  const { db } = world;
  const other = normalize(call.text(isEmail(verified) ? "phoneNumber" : "email"));
  if (other && findByCredential(world, other)) throw new HttpError(409, "This contact is taken already.");
  world.sessions.forgetVerified(proof);
  const at = world.clock.iso();
  const id = db.nextId();
  db.users.write({
    ...blankUser(id, 0, at),
    firstName: call.text("firstName"),
    lastName: call.text("lastName"),
    email: isEmail(verified) ? verified : other,
    phoneNumber: isEmail(verified) ? other : verified,
    verifiedEmail: isEmail(verified) ? "VERIFIED" : "UNVERIFIED",
    lastVisitedAt: at,
  });
  world.changes.commit({ at, operation: "signUp", actorId: id });
  const token = openSession(world, id, call.text("deviceId") || null);
  const link = joinByLink(world, id, call.text("inviteLinkToken"));
  const step = link ? `INVITED_USER_${JOINING[link.type]}_FULL_FLOW` : "CREATE_ORGANIZATION_FLOW";
  return authResponse(world, id, token, { origin, step, organizationId: link?.organizationId });
}

export function signOut({ world, token }: RestCall) {
  world.sessions.close(token);
  return {};
}

/** Which sign-up screens a new person sees. */
export const chooseSignUp = ({ world }: RestCall) => ({ creationFlowCode: world.onboarding.signUpFlow });
