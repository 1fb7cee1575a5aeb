import { initializeApp } from "#/app/startUp/initializeApp";
import { defaultNavigationOptions } from "#/layouts/options";
import { navigation } from "#/platform/navigation/navigation";

export async function onAppLaunched(): Promise<void> {
  navigation.setDefaultOptions(defaultNavigationOptions);
  await initializeApp();
  const { startFollowing } = await import("#/app/startUp/startFollowing");
  startFollowing();
}
