import type { ComponentPropsWithRef } from "react";
// oxlint-disable-next-line no-restricted-imports -- The one place that may.
import { ScrollView as PlatformScrollView } from "react-native";

/** For a `ref`. */
export type ScrollView = PlatformScrollView;

/**
 * While the keyboard is up, React Native's own scroll view uses the first tap to hide it, even if that tap hits a
 * button, or a sheet that is rendered inside the scroll view. Here the button gets it.
 */
export const ScrollView = (props: ComponentPropsWithRef<typeof PlatformScrollView>) => (
  <PlatformScrollView keyboardShouldPersistTaps="handled" {...props} />
);
