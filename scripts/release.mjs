// `npm run release`: the app for the hosted service, on a connected phone or emulator.
import { generate } from "./generate.mjs";
import { installPackages } from "./install.mjs";
import { stopWith } from "./root.mjs";
import { runOnPhone } from "./runOnPhone.mjs";

if (!process.env.EXPO_PUBLIC_HOST) {
  stopWith("Name the service's host: EXPO_PUBLIC_HOST=app.example.com npm run release");
}
await installPackages();
await generate();
runOnPhone("release");
