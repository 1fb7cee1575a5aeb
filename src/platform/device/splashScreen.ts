import { hide, preventAutoHideAsync } from "expo-splash-screen";

// By itself it would go with the first view, while the app still finds out what to show.
preventAutoHideAsync().catch(() => {});

export const hideSplashScreen = (): void => hide();
