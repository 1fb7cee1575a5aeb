import { auth } from "#/app/screens/areas/auth";
import { equipment } from "#/app/screens/areas/equipment";
import { kit } from "#/app/screens/areas/kit";
import { messaging } from "#/app/screens/areas/messaging";
import { meters } from "#/app/screens/areas/meters";
import { offline } from "#/app/screens/areas/offline";
import { onboarding } from "#/app/screens/areas/onboarding";
import { overview } from "#/app/screens/areas/overview";
import { parts } from "#/app/screens/areas/parts";
import { people } from "#/app/screens/areas/people";
import { procedures } from "#/app/screens/areas/procedures";
import { requests } from "#/app/screens/areas/requests";
import { settings } from "#/app/screens/areas/settings";
import { shell } from "#/app/screens/areas/shell";
import { teams } from "#/app/screens/areas/teams";
import { vendors } from "#/app/screens/areas/vendors";
import { workOrderDetails } from "#/app/screens/areas/workOrderDetails";
import { workOrderForm } from "#/app/screens/areas/workOrderForm";
import { workOrderLists } from "#/app/screens/areas/workOrderLists";
import type { Screens } from "#/app/screens/kinds";
import type { Registration } from "#/app/screens/registration";
import type { ScreenComponent } from "#/platform/navigation/types";

/**
 * Every name under which a layout can ask for a component, and what surrounds the component. A component's code is
 * fetched when it is first opened. The table itself follows the first screen.
 */
export const screens: Screens = {
  ...kit,
  ...auth,
  ...workOrderLists,
  ...workOrderDetails,
  ...workOrderForm,
  ...procedures,
  ...offline,
  ...messaging,
  ...equipment,
  ...parts,
  ...meters,
  ...requests,
  ...people,
  ...vendors,
  ...teams,
  ...settings,
  ...overview,
  ...onboarding,
  ...shell,
};

const byName = new Map<string, Registration<never>>(Object.entries(screens));

export const makeScreen = (name: string): ScreenComponent<never> | undefined => byName.get(name)?.make(name);
