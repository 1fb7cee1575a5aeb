import type { ScreenComponent } from "#/platform/navigation/types";

/** Here only the id is known; on the other properties a layout's builder and its component agree. */
type Given = ScreenComponent<never> | undefined;

const components = new Map<string, Given>();

let makeOther: (name: string) => Given = () => undefined;

/** Makes a component known under the name by which layouts ask for it, or that there is none. */
export function registerComponent(name: string, component: Given): void {
  components.set(name, component);
}

/** Makes the components of all other names, each when a layout first asks for it. */
export function registerOthers(make: (name: string) => Given): void {
  makeOther = make;
}

export function getComponent(name: string): ScreenComponent | undefined {
  if (!components.has(name)) components.set(name, makeOther(name));
  return components.get(name) as ScreenComponent | undefined;
}
