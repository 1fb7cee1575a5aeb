import { equal } from "@wry/equality";
import { hideKeyboard } from "#/platform/controls/keyboard";
import { takeBackStep } from "#/platform/navigation/backSteps";
import { emitNavigationEvent } from "#/platform/navigation/events";
import {
  firstComponentId,
  forgetOptions,
  getOptions,
  mergeOptions,
  setDefaultOptions,
  storeOptions,
} from "#/platform/navigation/options";
import {
  activeStack,
  changeStack,
  emptyTree,
  findStack,
  isCovered,
  isInOtherTab,
  isTabs,
  makeRoot,
  makeScreen,
  makeStack,
  type Screen,
  type Stack,
  stacksOf,
  type Tree,
} from "#/platform/navigation/tree";
import type { ComponentLayout, Layout, NavigationOptions, RootLayout } from "#/platform/navigation/types";
import { makeListeners } from "#/platform/runtime/makeListeners";

let tree: Tree = emptyTree;
const listeners = makeListeners();
let waiting: (() => void)[] = [];

export const getTree = (): Tree => tree;

export const subscribeToTree = listeners.add;

/** Called when the newest tree is on screen. */
export function treeShown(): void {
  lastOpened.at = Math.min(lastOpened.at, Date.now());
  const done = waiting;
  waiting = [];
  for (const resolve of done) resolve();
}

function show(next: Tree): Promise<void> {
  if (next === tree) return Promise.resolve();
  // Android gives the focus of a field that goes to the first one that it finds: the title, after a search for an asset.
  if (activeStack(next)?.screens.at(-1)?.id !== activeStack(tree)?.screens.at(-1)?.id) hideKeyboard();
  tree = next;
  const shown = new Promise<void>((resolve) => waiting.push(resolve));
  listeners.call();
  return shown;
}

let shownWindow: symbol | undefined;

export const isWindowShown = (window: symbol): boolean => window === shownWindow;

/** Each window of the app begins without a screen. Nobody has left those of the last one, which may still be there. */
export function openWindow(window?: symbol): void {
  shownWindow = window;
  void show({ ...emptyTree });
}

export function closeWindow(window: symbol): void {
  if (isWindowShown(window)) openWindow();
}

/** Options outlive their screen until the next command, so that a closing screen keeps its look. */
function forgetClosed(): void {
  const screens = [...stacksOf(tree).flatMap((stack) => stack.screens), ...tree.overlays];
  const ids = new Set(screens.map((screen) => screen.id));
  forgetOptions((id) => ids.has(id) || tree.root?.id === id || findStack(tree, id) !== undefined);
}

/** In milliseconds. While a new screen slides in, a second tap still reaches the screen below. */
const SLIDING_IN = 1000;

/** `at` is infinite until the screen is drawn, which may take longer than a person waits before they tap again. */
let lastOpened = { from: "" as unknown, name: "", id: "", at: 0 };

/** Whether the same place has just opened a screen of this kind, which is still there. */
function isSecondTap(from: unknown, { id, name }: Screen): boolean {
  const { from: lastFrom, name: lastName, id: lastId, at } = lastOpened;
  if (name === lastName && Date.now() - at < SLIDING_IN && isScreenOpen(lastId) && equal(from, lastFrom))
    return true;
  lastOpened = { from, name, id, at: Infinity };
  return false;
}

const isTransparent = (modal: Stack) =>
  getOptions(modal.screens[0]?.id ?? modal.id).modal?.presentation === "transparent";

/** Also while others cover it. */
export const isScreenOpen = (id: string): boolean => findStack(tree, id) !== undefined;

/** Whether the person can't see this screen now. */
export const isScreenCovered = (id: string): boolean => isCovered(tree, id, isTransparent);

/**
 * The screen that the person works on, and what they know it by: the thing that it shows, or its title after the thing from
 * which it was opened. One without a title is the form of what lies below, or else is named by its button.
 */
export function getShownScreen(): { id?: string; name?: string } {
  const ids = activeStack(tree)?.screens.map((screen) => screen.id) ?? [];
  const [screen, below, ...others]: NavigationOptions[] = ids.map(getOptions).toReversed();
  const title = screen?.topBar?.title?.text;
  const thing = [below, ...others].find((other) => other?.subject)?.subject;
  const name = screen?.subject || [thing, title].filter(Boolean).join(", ") || below?.topBar?.title?.text;
  return { id: ids.at(-1), name: name || screen?.topBar?.rightButtons?.[0]?.text };
}

/** Whether the person works on just this screen: the same work order's procedure, not another one's. */
export function isShown({ component: { name, passProps = {} } }: ComponentLayout): boolean {
  const screen = activeStack(tree)?.screens.at(-1);
  return screen?.name === name && equal(screen.passProps, passProps);
}

/** Resolves when no other screen lies on this one any longer; false if it was closed, too. */
const waitForReturn = (id: string) =>
  new Promise<boolean>((resolve) => {
    const remove = subscribeToTree(() => {
      const stack = findStack(tree, id);
      if (stack && stack.screens.at(-1)?.id !== id) return;
      remove();
      resolve(!!stack);
    });
  });

/**
 * What is on screen, addressed by component ids. Each command resolves when its result is on screen. A command that
 * names a component which isn't there changes nothing.
 */
export const navigation = {
  setDefaultOptions,

  /** Replaces everything: the root, its modals and overlays. */
  async setRoot(layout: RootLayout): Promise<void> {
    forgetClosed();
    storeOptions(layout);
    emitNavigationEvent("command", { name: "setRoot" });
    await show({ root: makeRoot(layout), generation: tree.generation + 1, modals: [], overlays: [] });
  },

  /** Opens a screen on the stack that the id names or that holds the component with this id. */
  async push(id: string, layout: ComponentLayout): Promise<void> {
    const stack = findStack(tree, id);
    const screen = { ...makeScreen(layout), isIndependent: stack?.id === id };
    // Two notifications may lead to two records.
    if (!stack || isSecondTap(screen.isIndependent ? screen.passProps : id, screen)) return;
    forgetClosed();
    storeOptions(layout, stack.id);
    emitNavigationEvent("command", { name: "push", componentId: id });
    await show(changeStack(tree, id, (screens) => [...screens, screen]));
  },

  /** Closes the top screen of the component's stack. */
  async pop(id: string): Promise<void> {
    emitNavigationEvent("command", { name: "pop", componentId: id });
    await show(changeStack(tree, id, (screens) => (screens.length > 1 ? screens.slice(0, -1) : screens)));
  },

  /**
   * Closes a form whose changes are saved, with the pickers that the person has opened from it meanwhile. What a
   * notification has opened over it stays. False if the person has left the form: they are busy elsewhere by now, and must
   * not be led on to another screen. With `waitsForReturn`, for what a picker below is still to be given, the answer comes
   * when nothing covers that picker any longer.
   */
  async close(id: string, { waitsForReturn = false } = {}): Promise<boolean> {
    const stack = findStack(tree, id);
    if (!stack) return false;
    const place = stack.screens.findIndex((screen) => screen.id === id);
    const next = stack.screens.findIndex((screen, index) => index > place && screen.isIndependent);
    const staying = next === -1 ? [] : stack.screens.slice(next);
    const isElsewhere = isInOtherTab(tree, id);
    emitNavigationEvent("command", { name: "pop", componentId: id });
    const below = stack.screens.slice(0, Math.max(place, 1));
    await show(changeStack(tree, id, () => [...below, ...staying]));
    if (waitsForReturn) return staying.length === 0 || waitForReturn(below.at(-1)?.id ?? "");
    return staying.length === 0 && !isElsewhere;
  },

  /**
   * Closes a screen that isn't locked while the answer is awaited. Whoever has opened something else from it meanwhile
   * stays there, and may be typing. In another tab it closes, too: left there, it would offer the same once more.
   */
  closeIfOnTop: async (id: string): Promise<boolean> =>
    findStack(tree, id)?.screens.at(-1)?.id === id && navigation.close(id),

  /** Closes what lies on the component. */
  async popTo(id: string): Promise<void> {
    emitNavigationEvent("command", { name: "popTo", componentId: id });
    await show(
      changeStack(tree, id, (screens) => {
        const index = screens.findIndex((screen) => screen.id === id);
        return index === -1 ? screens : screens.slice(0, index + 1);
      }),
    );
  },

  async popToRoot(id: string): Promise<void> {
    emitNavigationEvent("command", { name: "popToRoot", componentId: id });
    await show(changeStack(tree, id, (screens) => screens.slice(0, 1)));
  },

  async showModal(layout: Layout): Promise<void> {
    const stack = makeStack(layout);
    const [screen] = stack.screens;
    // The same place gives it the same again. Two photos may both open the editor once they are copied.
    if (screen && isSecondTap(screen.passProps, screen)) return;
    forgetClosed();
    storeOptions(layout, "component" in layout ? stack.id : undefined);
    emitNavigationEvent("command", { name: "showModal", componentId: firstComponentId(layout) });
    await show({ ...tree, modals: [...tree.modals, stack] });
  },

  /** Closes the modal that holds the component. */
  async dismissModal(id: string): Promise<void> {
    emitNavigationEvent("command", { name: "dismissModal", componentId: id });
    const modal = findStack(tree, id);
    if (modal && tree.modals.includes(modal)) {
      await show({ ...tree, modals: tree.modals.filter((other) => other !== modal) });
    }
  },

  async dismissAllModals(): Promise<void> {
    emitNavigationEvent("command", { name: "dismissAllModals" });
    if (tree.modals.length > 0) await show({ ...tree, modals: [] });
  },

  async showOverlay(layout: ComponentLayout): Promise<void> {
    storeOptions(layout);
    emitNavigationEvent("command", { name: "showOverlay", componentId: layout.component.id });
    await show({ ...tree, overlays: [...tree.overlays, makeScreen(layout)] });
  },

  async dismissOverlay(id: string): Promise<void> {
    emitNavigationEvent("command", { name: "dismissOverlay", componentId: id });
    if (tree.overlays.some((overlay) => overlay.id === id)) {
      await show({ ...tree, overlays: tree.overlays.filter((overlay) => overlay.id !== id) });
    }
  },

  /** Changes what is shown around a component: its title, buttons, badge, colours, or the selected tab. */
  mergeOptions(id: string, changes: NavigationOptions): void {
    mergeOptions(id, changes);
    const tabId = changes.bottomTabs?.currentTabId;
    const { root } = tree;
    if (tabId === undefined || root === null || !isTabs(root) || root.id !== id) return;
    const selected = root.stacks.findIndex((stack) => stack.id === tabId);
    if (selected !== -1 && selected !== root.selected) void show({ ...tree, root: { ...root, selected } });
  },

  /** One step back: closes an open sheet, else a screen, else a modal. False at the very first screen. */
  goBack(): boolean {
    if (takeBackStep()) return true;
    const stack = activeStack(tree);
    if (!stack) return false;
    if (stack.screens.length > 1) void navigation.pop(stack.id);
    else if (tree.modals.includes(stack)) void navigation.dismissModal(stack.id);
    else return false;
    return true;
  },
};

/** The person taps a tab. */
export function selectTab(selected: number): void {
  const { root } = tree;
  if (root === null || !isTabs(root)) return;
  const unselectedTabIndex = root.selected;
  if (selected !== unselectedTabIndex) void show({ ...tree, root: { ...root, selected } });
  emitNavigationEvent("bottomTabSelected", { selectedTabIndex: selected, unselectedTabIndex });
}
