import type { Context } from "node:vm";
import { Clock } from "./Clock";
import type { Device } from "./Device";
import { createEngine, getBundle } from "./engine";
import { Screen } from "./screen/Screen";

interface DeviceEvents {
  emit: (event: string, value: unknown) => void;
}

/** One run of the app: its process, from the start until it is ended. */
export class App {
  readonly clock = new Clock((task) => this.guard(task));
  readonly screen: Screen = new Screen(this);
  /** Another app is, or the phone is locked, if not. */
  isInFront = true;
  /** Announces "front" to the timers, and "offline" and "end" to what holds a connection. */
  readonly life = new EventTarget();
  /** How many requests and animations are under way. */
  underWay = 0;

  /** The window's. */
  rootTag = 1;

  readonly #engine: Context = createEngine(this.clock);
  readonly #callable = new Map<string, () => DeviceEvents>();
  #hasEnded = false;

  constructor(readonly device: Device) {}

  start(nativeSide: object): void {
    Object.assign(this.#engine, nativeSide, {
      process: { env: { ...this.device.keys } },
      RN$Bridgeless: true,
      RN$registerCallableModule: (name: string, get: () => DeviceEvents) => this.#callable.set(name, get),
    });
    getBundle().runInContext(this.#engine);
    this.openWindow();
  }

  openWindow(): void {
    this.rootTag += 10;
    const parameters = { rootTag: this.rootTag, initialProps: {}, fabric: true };
    this.#engine.RN$AppRegistry.runApplication("main", parameters);
  }

  closeWindow(rootTag = this.rootTag): void {
    this.#engine.RN$stopSurface(rootTag);
  }

  /** What a file of the app exports, "src/config/environment.ts". A bundle for development knows the paths of its modules. */
  require(path: string): Record<string, unknown> {
    const { __r: require } = this.#engine;
    for (const [id, { verboseName }] of require.getModules()) if (verboseName === path) return require(id);
    throw new Error(`The bundle holds no ${path}.`);
  }

  /** Every call from the native side into the app goes through this. */
  guard(task: () => void): void {
    if (this.#hasEnded) return;
    try {
      task();
    } catch (error) {
      this.device.faults.add(`Uncaught: ${Object(error).stack ?? error}`);
    }
  }

  /** Android tells it also of the camera, a picker and its own questions: each is an app that comes to the front. */
  readonly setState = (state: "active" | "background"): void => {
    this.isInFront = state === "active";
    this.emit("appStateDidChange", { app_state: state });
    if (this.isInFront) this.life.dispatchEvent(new Event("front"));
  };

  /** An event of one of React Native's modules. */
  emit(event: string, value?: unknown): void {
    this.guard(() => this.#callable.get("RCTDeviceEventEmitter")?.().emit(event, value));
  }

  /** Notes for the journey what the app has asked of the system. */
  ask(name: string, value?: unknown): void {
    this.device.asked.push({ name, value });
  }

  end(): void {
    this.#hasEnded = true;
    this.clock.stop();
    this.life.dispatchEvent(new Event("end"));
  }
}
