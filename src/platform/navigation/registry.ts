import type { ScreenComponent } from "#/platform/navigation/types";

const components = new Map<string, ScreenComponent>();

/** Makes a component known under the name by which layouts ask for it. */
export function registerComponent(name: string, component: ScreenComponent<never>): void {
  // A layout's builder and its component agree on the other properties; here only the id is known.
  components.set(name, component as ScreenComponent);
}

export const getComponent = (name: string): ScreenComponent | undefined => components.get(name);
