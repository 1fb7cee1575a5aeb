import { setTimeout as pause } from "node:timers/promises";
import { App } from "./App";
import { Device } from "./Device";
import { getNativeSide } from "./install";
import { describeLink, LINK_OPENED } from "./modules/deepLinks";
import { getNetworkState } from "./modules/netInfo";
import { NOTIFICATION_OPENED } from "./modules/outsideServices";
import { find, matches, type Name } from "./screen/find";
import { touch } from "./screen/touch";
import { getNames, isDisabled, isField, isModal, type View } from "./screen/View";

/** In milliseconds. */
const PATIENCE = 15_000;
const FRAME = 16;
/** A person acts when the screen has stood still for a moment, and doesn't wait for one that never does. */
const STILL = { for: 3 * FRAME, atLatest: 1500 };

/** In milliseconds. Sooner, the app takes a tap for the second one of a double tap. */
const BETWEEN_TAPS = 500;

/** A phone in a person's hand. Whatever looks for something waits until it is there. */
export class Phone {
  readonly device: Device;
  #app: App | undefined;

  constructor(serviceUrl: string) {
    this.device = new Device(serviceUrl);
  }

  get app(): App {
    if (!this.#app) throw new Error("The app isn't running: call start() or signIn().");
    return this.#app;
  }

  /** Where the app is running, it is ended first, without a warning. */
  start(): void {
    this.stop();
    this.#app = new App(this.device);
    this.#app.start(getNativeSide(this.#app));
  }

  stop(): void {
    this.#app?.end();
    this.#app = undefined;
  }

  /** All texts, labels and placeholders in sight. */
  read(): string[] {
    const { dialog } = this.app.screen;
    if (dialog) return [...dialog.texts, ...dialog.buttons.keys()];
    return this.app.screen.getViews().flatMap(({ view }) => getNames(view));
  }

  async see(name: Name): Promise<void> {
    await this.#waitFor(`to see "${name}"`, () => this.read().some((text) => matches(text, name)));
  }

  async seeNo(name: Name): Promise<void> {
    await this.#waitFor(`"${name}" to go`, () => !this.read().some((text) => matches(text, name)));
  }

  /** With `role`, only what has that role or lies in something that has it: "tab", "button". */
  async tap(name: Name, { role }: { role?: string } = {}): Promise<void> {
    const { screen } = this.app;
    const hasRole = ({ props }: View) => !role || props.role === role || props.accessibilityRole === role;
    await this.#act(`to tap "${name}"`, () => {
      if (screen.dialog) return [...screen.dialog.buttons].find(([text]) => matches(text, name))?.[1];
      const views = screen.getViews().filter(({ view, parents }) => [view, ...parents].some(hasRole));
      const found = find(views, name);
      if (!found || isDisabled(found)) return undefined;
      return () => {
        this.app.clock.skip(BETWEEN_TAPS);
        touch(this.app, found.view);
      };
    });
  }

  /** Replaces what the field holds; the keyboard stays up. A number counts the fields in sight, from 0. */
  async type(field: Name | number, text: string): Promise<void> {
    await this.#act(`to type into the field "${field}"`, () => this.#getTyping(field, text));
  }

  /**
   * Taps, and texts for fields, while the phone is busy: React Native delivers them all in one task, and nothing is drawn
   * in between. A line break at the end of a text is the keyboard's Enter.
   */
  async hurry(...steps: (Name | [field: Name | number, text: string])[]): Promise<void> {
    await this.#act(`to hurry: ${steps.join()}`, () => {
      const views = this.app.screen.getViews();
      const actions = steps.map((step) => {
        if (Array.isArray(step)) return this.#getTyping(...step);
        const found = find(views, step);
        return found && (() => touch(this.app, found.view));
      });
      return !actions.includes(undefined) && (() => actions.forEach((action) => action?.()));
    });
  }

  #getTyping(field: Name | number, text: string): (() => void) | undefined {
    const { screen } = this.app;
    const fields = screen.getViews().filter(({ view }) => isField(view) && view.props.editable !== false);
    const view = (typeof field === "number" ? fields[field] : find(fields, field))?.view;
    if (!view) return undefined;
    return () => {
      // Into another field than before: nobody types there without a touch.
      if (screen.focused?.tag !== view.tag) touch(this.app, view);
      screen.focus(view);
      const eventCount = Number(view.props.mostRecentEventCount ?? 0) + 1;
      const line = text.replace(/\n$/, "");
      screen.fire(view, "topChange", { text: line, eventCount });
      if (line !== text) screen.fire(view, "topSubmitEditing", { text: line });
    };
  }

  /**
   * On a Bluetooth keyboard or a barcode scanner, after other keys. It ends a field; where none has the focus, Android has
   * given it to the first view that takes it.
   */
  async pressEnter(): Promise<void> {
    const { screen } = this.app;
    await this.#act("to press Enter", () => () => {
      const first = screen
        .getViews()
        .find(({ view: { props } }) => props.accessible || props.focusable)?.view;
      if (screen.focused) screen.blur();
      else if (first?.props.focusable) screen.fire(first, "topClick");
    });
  }

  /** By so many points, or upwards by a negative number. */
  async dragDown(what: Name | ((view: View) => boolean), distance: number, palm?: boolean): Promise<void> {
    await this.#act(`to drag "${what}"`, () => {
      const views = this.app.screen.getViews();
      const found = typeof what === "function" ? views.find(({ view }) => what(view)) : find(views, what);
      return found && (() => touch(this.app, found.view, distance, palm));
    });
  }

  /** Before the scanner, so far from the window's top. Android tells of a code that lies still every half second. */
  async holdUp(code: string, y = 350): Promise<void> {
    const { screen, clock } = this.app;
    const bounds = { origin: { x: 150, y }, size: { width: 100, height: 100 } };
    const read = { type: "qr", data: code, raw: code, bounds, cornerPoints: [] };
    await this.#act("for the camera", () => {
      const camera = screen.getViews().findLast(({ view }) => view.type.includes("Camera"))?.view;
      if (!camera) return undefined;
      return () => {
        screen.fire(camera, "topBarcodeScanned", read);
        clock.skip(510);
        screen.fire(camera, "topBarcodeScanned", read);
      };
    });
  }

  /** With the system's back button. The field keeps the focus. */
  async hideKeyboard(): Promise<void> {
    await this.#act("to hide the keyboard", () => () => this.app.screen.hideKeyboard());
  }

  /** As a microphone key does where voice typing is a keyboard of its own: it comes a moment after the other has gone. */
  async switchKeyboard(): Promise<void> {
    const { screen } = this.app;
    await this.hideKeyboard();
    await this.skip(300);
    if (screen.focused) screen.focus(screen.focused);
    await this.skip(2000);
  }

  /** The system's back button. A keyboard that is up is put away first, as by one more press. */
  async back(): Promise<void> {
    const { screen, clock } = this.app;
    await this.hideKeyboard();
    await this.#act("to go back", () => () => {
      if (screen.dialog) return screen.dialog.dismiss?.();
      const modal = screen.getViews().find(({ view }) => isModal(view));
      if (modal) screen.fire(modal.view, "topRequestClose");
      else this.app.emit("hardwareBackPress", { timeStamp: clock.now() });
    });
  }

  /** A tap on a link while the app runs. One that starts it is the device's `initialUrl`. */
  async openLink(url: string): Promise<void> {
    const link = describeLink(url);
    await this.#act(`to open ${url}`, () => (link ? () => this.app.emit(LINK_OPENED, link) : undefined));
  }

  /** A tap on a notification, with the data that the service has sent along. */
  async openNotification(additionalData: object): Promise<void> {
    const detail = { notification: { additionalData } };
    await this.#act("to open a notification", () => () => {
      this.app.life.dispatchEvent(new CustomEvent(NOTIFICATION_OPENED, { detail }));
    });
  }

  async setOnline(isOnline: boolean): Promise<void> {
    this.device.isOnline = isOnline;
    if (!isOnline) this.app.life.dispatchEvent(new Event("offline"));
    this.app.emit("netInfo.networkStatusDidChange", getNetworkState(this.device));
    await this.#standStill();
  }

  async setAppState(state: "active" | "background"): Promise<void> {
    this.app.setState(state);
    await this.#standStill();
  }

  /** Puts the time forward, and runs the timers that are then due. */
  async skip(milliseconds: number): Promise<void> {
    this.app.clock.skip(milliseconds);
    await this.#standStill();
  }

  /** As Android does when the display size changes: the process stays, and the old window is closed last. */
  async replaceWindow(): Promise<void> {
    const old = this.app.rootTag;
    this.app.openWindow();
    await this.#standStill();
    this.app.closeWindow(old);
    await this.#standStill();
  }

  /**
   * As when Android needs room while the person is in another app, or when they leave an app that a notification has
   * opened by going back. Android tells of the next notification before it opens the new window: `beforeOpening`.
   */
  async makeWindowAnew(beforeOpening?: () => Promise<void>): Promise<void> {
    this.app.closeWindow();
    await this.#standStill();
    await beforeOpening?.();
    this.app.openWindow();
  }

  async #act(what: string, getAction: () => (() => void) | false | undefined): Promise<void> {
    await this.#standStill();
    await this.#waitFor(what, () => {
      const action = getAction();
      if (action) action();
      return !!action;
    });
    await this.#standStill();
  }

  async #standStill(): Promise<void> {
    const end = performance.now() + STILL.atLatest;
    do await pause(FRAME);
    while (
      performance.now() < end &&
      (this.app.underWay > 0 || performance.now() - this.app.screen.lastDrawnAt < STILL.for)
    );
  }

  async #waitFor(what: string, isDone: () => boolean): Promise<void> {
    const end = performance.now() + PATIENCE;
    while (!isDone()) {
      if (performance.now() > end || this.device.faults.size > 0) {
        throw new Error(`Waited in vain ${what}. In sight:\n${[...new Set(this.read())].join(" | ")}`);
      }
      await pause(FRAME);
    }
  }
}
