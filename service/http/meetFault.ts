import type { IncomingMessage } from "node:http";
import type { World } from "../World";
import { HttpError } from "./HttpError";

/** Does to a request what a test has ordered for this name. False: its connection is cut, and nothing answers it. */
export async function meetFault(world: World, name: string, request: IncomingMessage): Promise<boolean> {
  const fault = world.faults.take(name);
  if (fault?.how === "cut") {
    request.socket.destroy();
    return false;
  }
  if (fault?.how === "hang") await world.faults.hang();
  else if (fault)
    throw new HttpError(fault.how === "status" ? fault.status : 500, fault.message ?? "Ordered by a test.");
  return true;
}
