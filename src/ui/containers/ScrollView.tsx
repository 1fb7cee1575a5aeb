import type { ComponentPropsWithRef } from "react";
// oxlint-disable-next-line no-restricted-imports -- The one place that may.
import { ScrollView as PlatformScrollView } from "react-native";

/** For a `ref`. */
export type ScrollView = PlatformScrollView;

/**
 * While the keyboard is up, React Native's own spends a tap on putting it away: also a tap on a button, and also one
 * in a sheet that is drawn from inside it.
 */
export const ScrollView = (props: ComponentPropsWithRef<typeof PlatformScrollView>) => (
  <PlatformScrollView keyboardShouldPersistTaps="handled" {...props} />
);
