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

type Listener<Name extends keyof NavigationEvents> = (event: NavigationEvents[Name]) => void;

const listeners: { [Name in keyof NavigationEvents]: Set<Listener<Name>> } = {
  appLaunched: new Set(),
  componentDidAppear: new Set(),
  componentDidDisappear: new Set(),
  bottomTabSelected: new Set(),
  buttonPressed: new Set(),
  command: new Set(),
};

/** Returns the remover. */
export function onNavigationEvent<Name extends keyof NavigationEvents>(
  name: Name,
  listener: Listener<Name>,
): () => void {
  listeners[name].add(listener);
  return () => {
    listeners[name].delete(listener);
  };
}

export function emitNavigationEvent<Name extends keyof NavigationEvents>(
  name: Name,
  event: NavigationEvents[Name],
): void {
  // A listener may remove itself or add others.
  for (const listener of Array.from(listeners[name])) listener(event);
}
