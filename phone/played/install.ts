import { randomUUID } from "node:crypto";
import type { App } from "./App";
import { EventEmitter, NativeModule, SharedObject, SharedRef } from "./expoClasses";
import type { Played } from "./Player";
import { ABSENT, PLAYERS } from "./players";

function describeView({ props, events }: { props: string[]; events: string[] }) {
  return {
    validAttributes: Object.fromEntries([...props, ...events].map((name) => [name, true])),
    directEventTypes: Object.fromEntries(
      events.map((name) => [name.replace(/^on/, "top"), { registrationName: name }]),
    ),
  };
}

/** The globals through which the bundle finds the native side. */
export function getNativeSide(app: App): object {
  const all: Required<Played> = { modules: {}, expoModules: {}, expoViews: {}, globals: {} };
  for (const { modules, expoModules = {}, expoViews, globals } of PLAYERS.map((play) => play(app))) {
    Object.assign(all.modules, modules);
    Object.assign(all.expoViews, expoViews);
    Object.assign(all.globals, globals);
    for (const [name, module] of Object.entries(expoModules)) {
      all.expoModules[name] = Object.assign(new NativeModule(), module);
    }
  }

  // Many libraries go on quietly without their module, and the journey would prove nothing.
  const watch = (modules: Record<string, object>) =>
    new Proxy(modules, {
      get(_modules, name) {
        if (typeof name !== "string") return undefined;
        if (!(name in all.modules || name in all.expoModules || ABSENT.includes(name))) {
          app.device.faults.add(`Nobody plays the native module ${name}: see phone/played/players.ts.`);
        }
        return modules[name];
      },
    });

  return {
    ...all.globals,
    nativeModuleProxy: watch(all.modules),
    expo: {
      EventEmitter,
      NativeModule,
      SharedObject,
      SharedRef,
      modules: watch(all.expoModules),
      uuidv4: randomUUID,
      reloadAppAsync: async () => app.ask("reload"),
      getViewConfig: (name: string) => (all.expoViews[name] ? describeView(all.expoViews[name]) : null),
    },
  };
}
