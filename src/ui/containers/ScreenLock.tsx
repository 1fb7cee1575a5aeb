import { createContext, type ReactNode, use, useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { hideKeyboard } from "#/platform/controls/keyboard";
import { ColorsTransparent } from "#/theme/ColorsTransparent";
import { Loader } from "#/ui/feedback/Loader";

/** In milliseconds. What is saved sooner never looks as if it were waiting. */
const PATIENCE = 500;

const ScreenLockContext = createContext<(isLocked: boolean) => void>(() => {});

interface Props {
  children: ReactNode;
}

/** Around what a screen shows. */
export function ScreenLockProvider({ children }: Props) {
  const [isLocked, setLocked] = useState(false);
  return (
    <ScreenLockContext value={setLocked}>
      {children}
      {isLocked && <Veil />}
    </ScreenLockContext>
  );
}

/**
 * Takes no touches and no typing while a form is saved: they would look saved too, and go with the form. The top bar
 * still leads away.
 */
export function useScreenLock(isLocked: boolean): void {
  const setLocked = use(ScreenLockContext);
  useEffect(() => {
    if (!isLocked) return undefined;
    setLocked(true);
    return () => setLocked(false);
  }, [isLocked, setLocked]);
}

function Veil() {
  const [isLong, setLong] = useState(false);
  useEffect(() => {
    hideKeyboard();
    const timer = setTimeout(() => setLong(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  return (
    // Android leaves out a view that shows nothing, and the touches would reach the form.
    <View collapsable={false} style={[styles.veil, isLong && styles.shown]}>
      {isLong && <Loader size="large" />}
    </View>
  );
}

const styles = StyleSheet.create({
  veil: { position: "absolute", inset: 0, alignItems: "center", justifyContent: "center" },
  shown: { backgroundColor: ColorsTransparent.white(0.6) },
});
