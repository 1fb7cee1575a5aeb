import { initializeApp } from "#/app/startUp/initializeApp";
import { defaultNavigationOptions } from "#/layouts/options";
import { loadCode } from "#/platform/loadCode";
import { navigation } from "#/platform/navigation/navigation";
import { waitForFrame } from "#/platform/waitForFrame";

export async function onAppLaunched(): Promise<void> {
  navigation.setDefaultOptions(defaultNavigationOptions);
  await initializeApp();
  // Everything else can wait until the person sees something.
  await waitForFrame();
  const { startFollowing } = await loadCode(() => import("#/app/startUp/startFollowing"));
  startFollowing();
}
