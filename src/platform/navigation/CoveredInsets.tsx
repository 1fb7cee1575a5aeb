import type { ReactNode } from "react";
import { SafeAreaInsetsContext, useSafeAreaInsets } from "react-native-safe-area-context";
import { useWindowInsets, WindowInsetsContext } from "#/platform/navigation/windowInsets";

interface Props {
  /** A bar above the content already keeps clear of the status bar. */
  top?: boolean;
  /** A bar below the content already keeps clear of the system's. */
  bottom?: boolean;
  /** In landscape the system's bar and the notch lie there. */
  sides?: boolean;
  children: ReactNode;
}

/** Tells its content which edges of the screen it no longer touches, or it would keep clear of them twice. */
export function CoveredInsets({ top, bottom, sides, children }: Props) {
  const insets = useSafeAreaInsets();
  return (
    <WindowInsetsContext value={useWindowInsets()}>
      <SafeAreaInsetsContext
        value={{
          ...insets,
          top: top ? 0 : insets.top,
          bottom: bottom ? 0 : insets.bottom,
          ...(sides && { right: 0, left: 0 }),
        }}
      >
        {children}
      </SafeAreaInsetsContext>
    </WindowInsetsContext>
  );
}
