import type { ScreenComponent } from "#/platform/navigation/types";

/** The properties differ from component to component; `ScreenProps` types them where layouts are built. */
type AnyComponent = ScreenComponent<never>;
type MakeComponent = (name: string) => AnyComponent | undefined;

const components = new Map<string, AnyComponent | undefined>();

let makeOther: MakeComponent = () => undefined;

/** Makes a component known under the name by which layouts ask for it. */
export function registerComponent(name: string, component: AnyComponent): void {
  components.set(name, component);
}

/** Makes the components of all other names, each when a layout first asks for it. */
export function registerOthers(make: MakeComponent): void {
  makeOther = make;
}

export function getComponent(name: string): ScreenComponent | undefined {
  if (!components.has(name)) components.set(name, makeOther(name));
  return components.get(name) as ScreenComponent | undefined;
}
