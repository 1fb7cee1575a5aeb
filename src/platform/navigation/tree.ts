import type { ComponentLayout, Layout, RootLayout } from "#/platform/navigation/types";

/** What is on screen. Options live apart from it (`options.ts`), so that a new badge doesn't draw all screens anew. */
export interface Tree {
  root: Stack | Tabs | null;
  /** How many roots were set. A new one shares nothing with the old one, even where their ids are alike. */
  generation: number;
  /** The last one is on top. */
  modals: readonly Stack[];
  overlays: readonly Screen[];
}

export interface Screen {
  id: string;
  name: string;
  passProps: object;
  /** It wasn't opened from the screen below, but by a notification, for instance, and stays when that one closes. */
  isIndependent?: boolean;
}

export interface Stack {
  id: string;
  /** The last one is on top; never empty. */
  screens: readonly Screen[];
}

export interface Tabs {
  id: string;
  stacks: readonly Stack[];
  selected: number;
}

export const emptyTree: Tree = { root: null, generation: 0, modals: [], overlays: [] };

export const isTabs = (node: Stack | Tabs): node is Tabs => "stacks" in node;

export const makeScreen = ({ component }: ComponentLayout): Screen => ({
  id: component.id,
  name: component.name,
  passProps: component.passProps ?? {},
});

/** A layout of one component gets a stack of its own, so that it can open further screens. */
export function makeStack(layout: Layout): Stack {
  if ("component" in layout) return { id: `${layout.component.id}-stack`, screens: [makeScreen(layout)] };
  return { id: layout.stack.id, screens: layout.stack.children.map(makeScreen) };
}

export function makeRoot(layout: RootLayout): Stack | Tabs {
  if (!("bottomTabs" in layout)) return makeStack(layout);
  const { id, children, options } = layout.bottomTabs;
  const stacks = children.map(makeStack);
  const selected = stacks.findIndex((stack) => stack.id === options?.bottomTabs?.currentTabId);
  return { id, stacks, selected: Math.max(selected, 0) };
}

const owns = (stack: Stack, id: string) =>
  stack.id === id || stack.screens.some((screen) => screen.id === id);

export function stacksOf({ root, modals }: Tree): readonly Stack[] {
  if (!root) return modals;
  return [...modals, ...(isTabs(root) ? root.stacks : [root])];
}

/** The stack with this id, or the one that holds the screen with this id. */
export const findStack = (tree: Tree, id: string): Stack | undefined =>
  stacksOf(tree).find((stack) => owns(stack, id));

/** Replaces the screens of the stack that the id names; the same tree where there is none. */
export function changeStack(
  tree: Tree,
  id: string,
  change: (screens: readonly Screen[]) => readonly Screen[],
): Tree {
  const target = findStack(tree, id);
  if (!target) return tree;
  const changed = { ...target, screens: change(target.screens) };
  const replace = (stack: Stack) => (stack === target ? changed : stack);
  const { root } = tree;
  return {
    ...tree,
    modals: tree.modals.map(replace),
    root: root && (isTabs(root) ? { ...root, stacks: root.stacks.map(replace) } : replace(root)),
  };
}

/** The stack that the person works in. */
export function activeStack({ root, modals }: Tree): Stack | undefined {
  if (modals.length > 0 || !root) return modals.at(-1);
  return isTabs(root) ? root.stacks[root.selected] : root;
}

/** Whether something else hides this screen: a screen above it, another tab or a modal that isn't transparent. */
export function isCovered(tree: Tree, id: string, isTransparent: (modal: Stack) => boolean): boolean {
  if (tree.overlays.some((overlay) => overlay.id === id)) return false;
  const stack = findStack(tree, id);
  if (!stack || stack.screens.at(-1)?.id !== id) return true;
  const position = tree.modals.indexOf(stack);
  if (tree.modals.slice(position + 1).some((modal) => !isTransparent(modal))) return true;
  return isInOtherTab(tree, id);
}

/** Whether the screen belongs to a tab that isn't the selected one. */
export const isInOtherTab = ({ root }: Tree, id: string): boolean =>
  root !== null &&
  isTabs(root) &&
  root.stacks.some((stack, index) => index !== root.selected && owns(stack, id));
