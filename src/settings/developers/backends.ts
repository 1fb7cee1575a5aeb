import { logout } from "#/auth/shared/session/logout";
import { type Endpoints, getEndpoints, setCurrentEndpoints } from "#/config/endpoints";
import { env } from "#/config/environment";
import { appActions } from "#/data/appActions";
import { switchToEphemeralStorage } from "#/data/storage/backend";
import { showAlert } from "#/platform/controls/showAlert";

interface Backend {
  label: string;
  overrides?: Partial<Endpoints>;
}

const { SCHEME, BETA_HOST } = env.URLS;
const beta = `${SCHEME}${BETA_HOST}`;

export const backends: readonly Backend[] = [
  { label: "Default (Production)" },
  { label: "Production – Beta", overrides: { web: beta, http: `${beta}/api/`, ws: `${beta}/subscriptions` } },
];

export const getCurrentBackendIndex = (): number =>
  Math.max(
    0,
    backends.findIndex(({ overrides }) => overrides?.web === getEndpoints().web),
  );

async function restartWith({ overrides }: Backend): Promise<void> {
  setCurrentEndpoints(overrides);
  await appActions.reinitializeApp();
}

async function restartWithoutStorage(backend: Backend): Promise<void> {
  // The person has just agreed to it. Unsent work stays in the storage that is left.
  await logout("backendSwitcher", { isAutomatic: true });
  switchToEphemeralStorage();
  await restartWith(backend);
}

export function confirmBackendSwitch(backend: Backend): void {
  showAlert("Confirm", "Are you sure you want to switch backends?", [
    { text: "Cancel", style: "cancel" },
    { text: "Continue with Current Storage", onPress: () => void restartWith(backend) },
    {
      text: "Continue with Ephemeral Storage (will log out)",
      style: "destructive",
      onPress: () => void restartWithoutStorage(backend),
    },
  ]);
}
