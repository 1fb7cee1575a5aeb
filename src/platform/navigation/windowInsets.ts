import { createContext, use } from "react";
import { type EdgeInsets, useSafeAreaInsets } from "react-native-safe-area-context";

export const WindowInsetsContext = createContext<EdgeInsets | null>(null);

/** For a sheet over the whole window: the insets of its screen leave out the edges that the app's bars cover. */
export function useWindowInsets(): EdgeInsets {
  const insets = useSafeAreaInsets();
  return use(WindowInsetsContext) ?? insets;
}
