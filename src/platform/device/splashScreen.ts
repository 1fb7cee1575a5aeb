import { hide, preventAutoHideAsync } from "expo-splash-screen";

// By itself the splash screen would vanish with the first view, while the app is still finding out what to show.
preventAutoHideAsync().catch(() => {});

export const hideSplashScreen = (): void => hide();
