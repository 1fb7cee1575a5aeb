// `npm run dev`: the app with hot reload in the browser, or with `-- --android` on a connected phone or emulator.
import { SAMPLE_KEYS } from "./build.mjs";
import { generate } from "./generate.mjs";
import { installPackages } from "./install.mjs";
import { root } from "./root.mjs";
import { runOnPhone } from "./runOnPhone.mjs";
import { serve } from "./serve.mjs";

await installPackages();
await generate();
Object.assign(process.env, SAMPLE_KEYS);

const { url, hint } = await serve({ port: 4401 });

if (process.argv.includes("--android")) {
  const { host, port } = new URL(url);
  Object.assign(process.env, { EXPO_PUBLIC_HOST: host, EXPO_PUBLIC_SCHEME: "http:" });
  runOnPhone("debug", port);
  console.log(hint);
} else {
  const { createServer } = await import("vite");
  const server = await createServer({
    root,
    server: {
      port: 4402,
      // The host stays the page's own: the service refuses requests whose origin is another.
      proxy: {
        "^/(api|images|static|identity|outside|status.json|versions.json)": { target: url },
        "/subscriptions": { target: url, ws: true },
      },
    },
  });
  await server.listen();
  server.printUrls();
  console.log(hint);
}
