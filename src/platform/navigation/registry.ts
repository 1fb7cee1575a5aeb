import type { ComponentType } from "react";
import type { ComponentProps } from "#/platform/navigation/types";

const components = new Map<string, ComponentType<ComponentProps>>();

/** Makes a component known under the name by which layouts ask for it. */
export function registerComponent<Props extends ComponentProps>(
  name: string,
  component: ComponentType<Props>,
): void {
  // A layout builder and its screen agree on the properties through their shared types; here only the id is known.
  components.set(name, component as unknown as ComponentType<ComponentProps>);
}

export const getComponent = (name: string): ComponentType<ComponentProps> | undefined => components.get(name);
