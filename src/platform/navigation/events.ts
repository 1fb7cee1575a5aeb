import { type Listeners, makeListeners } from "#/platform/runtime/makeListeners";

interface NavigationEvents {
  /** The app's process has started and can show a root. */
  appLaunched: Record<string, never>;
  /** Screens, modals, overlays and title components alike. */
  componentDidAppear: { componentId: string; componentName: string };
  componentDidDisappear: { componentId: string; componentName: string };
  /** Also when the selected tab is tapped again: both indexes are then the same. */
  bottomTabSelected: { selectedTabIndex: number; unselectedTabIndex: number };
  buttonPressed: { buttonId: string; componentId: string };
  /** Something was opened, closed or changed by a command. */
  command: { name: string; componentId?: string };
}

type Name = keyof NavigationEvents;

const listeners: { [Key in Name]: Listeners<[NavigationEvents[Key]]> } = {
  appLaunched: makeListeners(),
  componentDidAppear: makeListeners(),
  componentDidDisappear: makeListeners(),
  bottomTabSelected: makeListeners(),
  buttonPressed: makeListeners(),
  command: makeListeners(),
};

/** Returns the remover. */
export const onNavigationEvent = <Key extends Name>(
  name: Key,
  listener: (event: NavigationEvents[Key]) => void,
): (() => void) => listeners[name].add(listener);

export const emitNavigationEvent = <Key extends Name>(name: Key, event: NavigationEvents[Key]): void =>
  listeners[name].call(event);
