import { screens } from "#/app/screens/screens";
import { registerComponent } from "#/platform/navigation/registry";

export function registerScreens(): void {
  for (const [name, register] of Object.entries(screens)) {
    const component = register(name);
    if (component) registerComponent(name, component);
  }
}
