import { announcing, doNothing, type Player, withConstants } from "../Player";

type Answer = (value: unknown) => void;

/** What React Native reads of Android as it starts, and the small things that it asks of it. */
export const system: Player = (app) => ({
  modules: {
    PlatformConstants: withConstants({
      // Keeps the notices for developers off the screen.
      isTesting: true,
      isDisableAnimations: false,
      reactNativeVersion: { major: 0, minor: 86, patch: 3 },
      Version: 36,
      Release: "16",
      uiMode: "normal",
    }),
    SourceCode: withConstants({ scriptURL: "http://localhost:8081/index.bundle?platform=android" }),
    NativeReactNativeFeatureFlagsCxx: new Proxy({}, { get: () => doNothing }),
    AppState: {
      ...announcing,
      ...withConstants({ initialAppState: "active" }),
      getCurrentAppState: (answer: Answer) => answer({ app_state: "active" }),
    },
    Appearance: { ...announcing, getColorScheme: () => "light" },
    I18nManager: withConstants({ isRTL: false, doLeftAndRightSwapInRTL: true }),
    DeviceEventManager: { invokeDefaultBackPressHandler: () => app.ask("leaveApp") },
    AccessibilityInfo: {
      isReduceMotionEnabled: (answer: Answer) => answer(false),
      isTouchExplorationEnabled: (answer: Answer) => answer(false),
      announceForAccessibility: (text: string) => app.ask("announce", text),
    },
    SoundManager: { playTouchSound: doNothing },
    ImageLoader: { getSize: async () => app.device.pictureSize, prefetchImage: async () => true },
  },
  expoModules: {
    ExpoAsset: {},
    ExpoSplashScreen: { preventAutoHideAsync: async () => true, hide: () => app.ask("hideSplashScreen") },
    ExpoHaptics: {
      impactAsync: async (style: string) => app.ask("vibrate", style),
      notificationAsync: async (type: string) => app.ask("vibrate", type),
    },
  },
});
