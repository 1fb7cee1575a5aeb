import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import { constants, type Context, createContext, runInContext, Script } from "node:vm";
import type { Clock } from "./Clock";

/** What Node has and the phone's engine hasn't, as seen on the Hermes of React Native 0.86. */
const LACKING = [
  "Array.fromAsync",
  "Array.prototype.toSorted",
  "ArrayBuffer.prototype.resize",
  "ArrayBuffer.prototype.transfer",
  "Map.groupBy",
  "Object.groupBy",
  "RegExp.escape",
  ...["Atomics", "console", "FinalizationRegistry", "Iterator", "SharedArrayBuffer", "WebAssembly"].map(
    (name) => `globalThis.${name}`,
  ),
];

const BECOME_THE_PHONES_ENGINE = `(clock, outside) => {
  const iterators = Object.getPrototypeOf(Object.getPrototypeOf([].values()));
  for (const helper of Object.getOwnPropertyNames(iterators)) delete iterators[helper];
  ${LACKING.map((path) => `delete ${path};`).join("\n")}
  for (const name of Object.getOwnPropertyNames(Intl)) {
    if (!["Collator", "DateTimeFormat", "NumberFormat", "getCanonicalLocales"].includes(name)) delete Intl[name];
  }

  // Its quirk: exec and match give named groups, matchAll gives none.
  const { matchAll } = String.prototype;
  String.prototype.matchAll = function* (pattern) {
    for (const match of matchAll.call(this, pattern)) yield Object.assign(match, { groups: undefined });
  };

  // It reads ISO dates and those that dates write themselves, but not "5/3/2024" or "May 3".
  const { now, parse } = Date;
  const READ_DATE = /^(\\d{4}(-\\d\\d){0,2}([T ]\\d\\d:.*)?|(Sun|Mon|Tue|Wed|Thu|Fri|Sat),? .*)$/;
  Date.parse = (text) => (READ_DATE.test(text) ? parse(text) : NaN);
  Date.now = () => now() + clock.skipped;
  globalThis.Date = new Proxy(Date, {
    construct(date, values, kind) {
      if (values.length === 0) values = [date.now()];
      if (values.length === 1 && typeof values[0] === "string") values = [date.parse(values[0])];
      return Reflect.construct(date, values, kind);
    },
  });

  // The played modules make their answers with Node's classes; real ones make them with the engine's.
  const isInstance = Function.prototype[Symbol.hasInstance];
  for (const kind of [Array, ArrayBuffer, Error, Promise, Uint8Array]) {
    Object.defineProperty(kind, Symbol.hasInstance, {
      value(value) {
        return isInstance.call(this, value) || (this === kind && value instanceof outside[kind.name]);
      },
    });
  }

  globalThis.global = globalThis;
  globalThis.HermesInternal = { hasPromise: () => true };
}`;

/** An empty JavaScript world that has what the phone's engine has, and no more. */
export function createEngine(clock: Clock): Context {
  const engine = createContext(constants.DONT_CONTEXTIFY);
  runInContext(BECOME_THE_PHONES_ENGINE, engine)(clock, globalThis);
  return Object.assign(engine, { TextEncoder, atob, btoa });
}

export const BUILD = join(process.env.BUILD_DIR || join(__dirname, "../../build"), "phone");

let bundle: Script | undefined;

/** Metro's bundle for Android, as `scripts/build.mjs` made it. */
export function getBundle(): Script {
  if (bundle) return bundle;
  const folder = join(BUILD, "_expo/static/js/android");
  const filename = join(folder, readdirSync(folder).find((name) => name.endsWith(".js")) ?? "");
  bundle = new Script(readFileSync(filename, "utf8"), { filename });
  return bundle;
}
