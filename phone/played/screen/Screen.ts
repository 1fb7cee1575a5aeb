import type { App } from "../App";
import { DrawnScreens } from "./DrawnScreens";
import { isTakenOut } from "./isTakenOut";
import { flatten, getNames, isField, isModal, isStack, isText, type Placed, type View } from "./View";

/** A dialog of the system, which lies over the app's window. */
interface Dialog {
  texts: string[];
  buttons: Map<string, () => void>;
  /** Missing where it must be answered. */
  dismiss?: () => void;
}

const KEYBOARD_HEIGHT = 330;

/** Nothing is laid out: a view that names no size is as wide as the window, and a row high unless it fills. */
const ROW_HEIGHT = 80;

const isCovered = ({ view, parents }: Placed) =>
  view.props.display === "none" || (view.type === "RNSScreen" && parents.at(-1)?.children.at(-1) !== view);

const isHidden = ({ parents }: Placed) => parents.some(({ props }) => props.display === "none");

const isFree = ({ view }: Placed) => isField(view) && view.props.editable !== false;

/** What the app's window holds, and the keyboard below it. */
export class Screen {
  dialog: Dialog | undefined;
  /** The field that the keyboard types into. It stays so when the back button has put the keyboard away. */
  focused: View | undefined;
  /** The tag of the last field that the app has told to let go of the focus. It does so before anything is drawn anew. */
  released: number | undefined;
  lastDrawnAt = 0;
  sendEvent: (handle: unknown, type: string, event: object) => void = () => {};

  #isKeyboardUp = false;
  #root: View[] = [];
  /** By tag, as last told. */
  readonly #sizes = new Map<number, string>();
  /** By tag, as last drawn. */
  #views = new Map<number, Placed>();
  readonly #drawnScreens = new DrawnScreens();

  constructor(private readonly app: App) {}

  /** What is in sight, scrolled to or not. A sheet hides all that lies below it. */
  getViews(): Placed[] {
    const views = flatten(this.#root, isCovered);
    const modal = views.findLast(({ view }) => isModal(view))?.view;
    return modal ? views.filter(({ view, parents }) => view === modal || parents.includes(modal)) : views;
  }

  fire(view: View, type: string, event: object = {}): void {
    const timestamp = this.app.clock.now();
    this.app.guard(() => this.sendEvent(view.handle, type, { target: view.tag, timestamp, ...event }));
  }

  measure({ type, props }: View): { width: number; height: number } {
    const { width, height } = this.app.device.window;
    const usualHeight = props.flex || type.endsWith("ScrollView") ? height : ROW_HEIGHT;
    return {
      width: typeof props.width === "number" ? props.width : width,
      height: typeof props.height === "number" ? props.height : usualHeight,
    };
  }

  draw(root: View[]): void {
    this.#root = root;
    this.lastDrawnAt = performance.now();
    const views = flatten(root);
    for (const placed of views) {
      const { view, parents } = placed;
      if (
        view.type === "RCTRawText" &&
        !parents.slice(-1).some((parent) => isText(parent) || isField(parent))
      ) {
        this.app.device.faults.add(`A text outside <Text>: "${view.props.text}"`);
      }
      if (view.props.onLayout) this.#tellSize(view);
      const before = this.#views.get(view.tag);
      if (view.props.autoFocus && !before) this.app.clock.after(0, () => this.focus(view));
      // A field that is hidden loses the keyboard anyway.
      const isTypedIn = before && view.tag === this.focused?.tag && ![before, placed].some(isHidden);
      // Android selects all at the next layout, not only at the focus.
      if (isTypedIn && view.props.selectTextOnFocus && view.props.text !== before.view.props.text) {
        this.app.device.faults.add(`The next letter would replace what was typed: "${view.props.text}"`);
      }
      if (before && (isTypedIn || isModal(view) || isStack(view)) && isTakenOut(before, placed)) {
        this.app.device.faults.add(
          `A style takes it out of the window: ${view.type} "${getNames(view).join()}"`,
        );
      }
    }
    this.#drawnScreens.note(this.getViews(), this.app.device.drawnScreens);
    this.#views = new Map(views.map((placed) => [placed.view.tag, placed]));
    if (this.focused && !this.#views.has(this.focused.tag)) this.#passFocusOn(this.focused);
  }

  /** Nobody hears the blur of a view that is gone. Unless the app has asked for it before, Android looks for another field. */
  #passFocusOn({ tag }: View): void {
    this.focused = undefined;
    const next = this.released === tag ? undefined : this.getViews().find(isFree)?.view;
    this.app.clock.after(0, () => {
      if (this.focused) return;
      if (next) this.focus(next);
      else this.hideKeyboard();
    });
  }

  focus(field: View): void {
    const before = this.focused;
    if (before?.tag !== field.tag) {
      this.focused = field;
      if (before) this.fire(before, "topBlur");
      this.fire(field, "topFocus");
    }
    if (!this.app.device.hasKeyboard) this.#moveKeyboard(true);
  }

  blur(): void {
    const field = this.focused;
    if (!field) return;
    this.focused = undefined;
    this.fire(field, "topBlur");
    this.hideKeyboard();
  }

  hideKeyboard(): void {
    this.#moveKeyboard(false);
  }

  #tellSize(view: View): void {
    const size = this.measure(view);
    if (this.#sizes.get(view.tag) === JSON.stringify(size)) return;
    this.#sizes.set(view.tag, JSON.stringify(size));
    this.app.clock.after(0, () => this.fire(view, "topLayout", { layout: { x: 0, y: 0, ...size } }));
  }

  #moveKeyboard(isUp: boolean): void {
    if (isUp === this.#isKeyboardUp) return;
    this.#isKeyboardUp = isUp;
    const { window } = this.app.device;
    const height = isUp ? KEYBOARD_HEIGHT : 0;
    const endCoordinates = { screenX: 0, screenY: window.height - height, width: window.width, height };
    const event = isUp ? "keyboardDidShow" : "keyboardDidHide";
    this.app.emit(event, { duration: 0, easing: "keyboard", endCoordinates });
  }
}
