import { createContext, type ReactNode, use, useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { hideKeyboard } from "#/platform/controls/keyboard";
import { ColorsTransparent } from "#/theme/ColorsTransparent";
import { Loader } from "#/ui/feedback/Loader";

/** In milliseconds. A form that is saved sooner shows no spinner. */
const SPINNER_DELAY = 500;

const ScreenLockContext = createContext<(isLocked: boolean) => void>(() => {});

/** Goes around the content of every screen, so that `useScreenLock` can cover it. */
export function ScreenLockProvider({ children }: { children: ReactNode }) {
  const [isLocked, setLocked] = useState(false);
  return (
    <ScreenLockContext value={setLocked}>
      {children}
      {isLocked && <Veil />}
    </ScreenLockContext>
  );
}

/**
 * Covers the screen while its form is being saved. What is typed or tapped at that moment would look saved, but be lost
 * when the form closes. The top bar still works.
 */
export function useScreenLock(isLocked: boolean): void {
  const setLocked = use(ScreenLockContext);
  useEffect(() => {
    if (!isLocked) return undefined;
    setLocked(true);
    return () => setLocked(false);
  }, [isLocked, setLocked]);
}

/** Covers what it lies in. For a sheet, which lies above the screen. */
export function Veil() {
  const [isLong, setLong] = useState(false);
  useEffect(() => {
    hideKeyboard();
    const timer = setTimeout(() => setLong(true), SPINNER_DELAY);
    return () => clearTimeout(timer);
  }, []);
  return (
    // `collapsable`: Android would leave out a view that shows nothing, and the touches would reach the form.
    <View collapsable={false} style={[styles.veil, isLong && styles.shown]}>
      {isLong && <Loader size="large" />}
    </View>
  );
}

const styles = StyleSheet.create({
  veil: { position: "absolute", inset: 0, alignItems: "center", justifyContent: "center" },
  shown: { backgroundColor: ColorsTransparent.white(0.6) },
});
