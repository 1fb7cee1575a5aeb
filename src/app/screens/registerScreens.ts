import { screens } from "#/app/screens/screens";
import { registerComponent } from "#/platform/navigation/registry";

export function registerScreens(): void {
  for (const [name, { make }] of Object.entries(screens)) {
    const component = make(name);
    if (component) registerComponent(name, component);
  }
}
