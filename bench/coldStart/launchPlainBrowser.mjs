// Chromium as people have it. Playwright attaches a debugger to every page, under which the browser reads a loading
// program a second time: that nearly doubles the empty screen's start, and hides the app's share.
import { spawn } from "node:child_process";
import { once } from "node:events";
import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { WebSocket } from "ws";
import { findBrowser } from "../../scripts/install.mjs";

const FLAGS = [
  "--headless",
  "--no-first-run",
  "--disable-background-networking",
  "--disable-component-update",
  "--disable-extensions",
  "--disable-sync",
  "--remote-debugging-port=0",
  ...(process.getuid?.() === 0 ? ["--no-sandbox"] : []),
];

export async function launchPlainBrowser() {
  const profile = mkdtempSync(join(tmpdir(), "bench-"));
  const browser = spawn(findBrowser(), [...FLAGS, `--user-data-dir=${profile}`, "about:blank"]);
  const address = await new Promise((resolve, reject) => {
    browser.once("exit", () => reject(new Error("The browser didn't start.")));
    browser.stderr.on("data", (text) => {
      const found = /ws:\S+/.exec(text);
      if (found) resolve(found[0]);
    });
  });
  const socket = new WebSocket(address);
  await once(socket, "open");

  const waiting = new Map();
  let lastId = 0;
  socket.on("message", (text) => {
    const { id, result, error } = JSON.parse(text);
    if (error) waiting.get(id)?.reject(new Error(error.message));
    else waiting.get(id)?.resolve(result);
  });
  const send = (method, params, sessionId) =>
    new Promise((resolve, reject) => {
      waiting.set(++lastId, { resolve, reject });
      socket.send(JSON.stringify({ id: lastId, method, params, sessionId }));
    });

  /** Its `send` takes the commands of the DevTools protocol. */
  async function open(context) {
    const target = await send("Target.createTarget", { url: "about:blank", ...context });
    const { sessionId } = await send("Target.attachToTarget", { ...target, flatten: true });
    return {
      send: (method, params) => send(method, params, sessionId),
      close: () =>
        context ? send("Target.disposeBrowserContext", context) : send("Target.closeTarget", target),
    };
  }

  return {
    /** With an empty cache and no session. */
    newPage: async () => open(await send("Target.createBrowserContext")),
    /** With what earlier tabs have left: the session, the files and their compiled code. */
    newTab: () => open(),
    async close() {
      // Killed, it would leave helpers behind that still write to the profile.
      void send("Browser.close");
      await once(browser, "exit");
      rmSync(profile, { recursive: true, force: true, maxRetries: 5 });
    },
  };
}
