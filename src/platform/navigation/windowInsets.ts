import { createContext, use } from "react";
import { type EdgeInsets, useSafeAreaInsets } from "react-native-safe-area-context";

export const WindowInsetsContext = createContext<EdgeInsets | null>(null);

/** For what lies over the whole window: the bars around its screen don't keep it clear of the system's. */
export function useWindowInsets(): EdgeInsets {
  const insets = useSafeAreaInsets();
  return use(WindowInsetsContext) ?? insets;
}
