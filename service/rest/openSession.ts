import type { World } from "../World";

/** Signs somebody in and gives the session's token. Whoever was only invited until now counts as joined. */
export function openSession(world: World, userId: number, deviceId: string | null, token?: string): string {
  const { db } = world;
  const at = world.clock.iso();
  const user = db.users.get(userId);
  if (user) db.users.update(user, { lastVisitedAt: at });
  for (const membership of db.membershipsOfUser.get(userId)) {
    if (!membership.isActive) db.memberships.update(membership, { isActive: true });
  }
  world.changes.commit({ at, operation: "signIn", actorId: userId });
  return world.sessions.open(userId, deviceId, token);
}
