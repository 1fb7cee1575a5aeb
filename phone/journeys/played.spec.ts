import { runInContext } from "node:vm";
import { expect, test } from "../fixture";
import { Clock } from "../played/Clock";
import { createEngine } from "../played/engine";
import { getNativeSide } from "../played/install";
import type { View } from "../played/screen/View";
import { signInToMore } from "../steps";

// The other journeys prove something only as long as the played phone is as strict as a real one.

test("the engine has the phone's quirk, and nothing of a browser or of Node", () => {
  const engine = createEngine(new Clock((task) => task()));
  const missing = [
    "[...'a'.matchAll(/(?<letter>a)/g)][0].groups",
    "[].toSorted",
    "Date.parse('5/3/2024') || new Date('May 3, 2024').getTime() || undefined",
    "Intl.PluralRules",
    "globalThis.document",
    "globalThis.process",
    "globalThis.structuredClone",
  ];
  for (const code of missing) expect(runInContext(code, engine), code).toBeUndefined();
});

test("a bare text, a field that a style takes out, a module that nobody plays, a warning and an error are faults", async ({
  phone,
}) => {
  phone.start();
  await phone.see("Log In");
  const { app, device } = phone;
  const nativeSide = Object(getNativeSide(app));

  app.screen.draw([{ tag: 1, type: "RCTRawText", props: { text: "0" }, children: [], handle: null }]);
  const field: View = { tag: 5, type: "AndroidTextInput", props: {}, children: [], handle: null };
  const drawIn = (props: View["props"]) =>
    app.screen.draw([{ tag: 3, type: "RCTView", props, children: [field], handle: null }]);
  drawIn({ opacity: 1 });
  app.screen.focused = field;
  drawIn({ opacity: 0.5 });
  expect(nativeSide.expo.modules.ExpoBarometer).toBeUndefined();
  nativeSide.nativeLoggingHook("Each child in a list should have a unique key", 3);
  nativeSide.setTimeout(() => {
    throw new Error("Nobody catches this");
  });
  await expect
    .poll(() => [...device.faults])
    .toEqual(
      ["outside <Text>", "out of the window", "ExpoBarometer", "unique key", "Nobody catches"].map((text) =>
        expect.stringContaining(text),
      ),
    );
  device.faults.clear();
});

test("a screen counts as drawn with its content, not with its spinner or its error view", async ({
  phone,
  service,
}) => {
  await service.control("fail", { name: "MeterDetailsQuery", how: "error" });
  await signInToMore(phone, service, "Meters", "Forklift Hours");
  await phone.see("Try reloading");
  expect(phone.device.drawnScreens).not.toContain("screens.meter.details");

  await phone.tap("Try reloading");
  await phone.see("Change the oil of forklift 07");
  expect(phone.device.drawnScreens).toContain("screens.meter.details");
});
