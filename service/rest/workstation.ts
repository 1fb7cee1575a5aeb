import { randomInt } from "node:crypto";
import { membershipOf } from "../Context";
import type { Workstation } from "../Sessions";
import type { UserRow } from "../data/rows";
import { HttpError } from "../http/HttpError";
import type { RestCall } from "./RestCall";
import { authResponse } from "./authResponse";
import { openSession } from "./openSession";

const PAGE = 25;
/** Seconds after which an idle person is signed out of a shared device. */
const TIMEOUT = 600;

function find({ world, token }: RestCall): Workstation {
  const workstation = world.sessions.workstation(token);
  if (!workstation) throw new HttpError(403, "The Workstation Session has expired.");
  return workstation;
}

function findPerson(call: RestCall): { workstation: Workstation; user: UserRow } {
  const workstation = find(call);
  const user = call.world.db.users.get(call.number("userId"));
  if (!user || !membershipOf(call.world.db, user.id, workstation.organizationId)) {
    throw new HttpError(404, "This person is not in the organization.");
  }
  return { workstation, user };
}

export function listWorkstationUsers(call: RestCall) {
  const { organizationId } = find(call);
  const { db } = call.world;
  const organization = db.organizations.get(organizationId);
  const users = db.users
    .many(db.memberships.of(organizationId).map(({ userId }) => userId))
    .toSorted((a, b) => a.firstName.localeCompare(b.firstName));
  const start = Number(call.text("cursor")) || 0;
  const end = start + PAGE;
  const url = (address: string) => (address.startsWith("/") ? call.origin + address : address);
  return {
    data: users.slice(start, end).map(({ id, firstName, lastName, email, phoneNumber, img, pin }) => ({
      id,
      firstName,
      lastName,
      email,
      phone: phoneNumber,
      img: url(img),
      hasPin: pin !== null,
    })),
    cursor: String(end),
    hasMore: end < users.length,
    orgName: organization?.name ?? "",
    orgImg: organization?.img ? url(organization.img) : null,
  };
}

export function signInWithPin(call: RestCall) {
  const { workstation, user } = findPerson(call);
  if (user.pin === null || call.text("pin") !== user.pin) throw new HttpError(401, "Wrong PIN.");
  const { world, origin } = call;
  const token = openSession(world, user.id, workstation.deviceId);
  const { organizationId } = workstation;
  return {
    success: true,
    authenticatedResponse: {
      ...authResponse(world, user.id, token, { origin, organizationId }),
      timeoutTime: TIMEOUT,
    },
  };
}

export function sendPin(call: RestCall) {
  const { user } = findPerson(call);
  const { world } = call;
  const to = call.text("method") === "SMS" ? user.phoneNumber : user.email;
  if (!to) throw new HttpError(400, "There is no address to send the PIN to.");
  const pin = String(randomInt(10_000)).padStart(4, "0");
  world.db.users.update(user, { pin });
  world.changes.commit({ at: world.clock.iso(), operation: "sendPin", actorId: null });
  world.received.note("emails", { to, subject: "Your PIN", text: pin });
  return { success: true };
}
