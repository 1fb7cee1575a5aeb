import { mkdirSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { dirname } from "node:path";
import { setTimeout as sleep } from "node:timers/promises";

function isRunning(pid) {
  try {
    return process.kill(pid, 0);
  } catch {
    return false;
  }
}

/** Does the task while no other script does what has this lock: two starts would write over each other's files. */
export async function alone(lock, task) {
  mkdirSync(dirname(lock), { recursive: true });
  for (let tries = 1; ; tries++) {
    try {
      writeFileSync(lock, String(process.pid), { flag: "wx" });
      break;
    } catch (error) {
      if (error.code !== "EEXIST") throw error;
    }
    // An interrupted script leaves its lock behind.
    if (!isRunning(Number(readFileSync(lock, "utf8")))) {
      rmSync(lock, { force: true });
      continue;
    }
    if (tries === 5) console.error("Waiting for another start, which is preparing the same…");
    await sleep(200);
  }
  try {
    return await task();
  } finally {
    rmSync(lock, { force: true });
  }
}
