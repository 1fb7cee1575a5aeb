import { useEffect, useState } from "react";
import { Keyboard } from "react-native";

export function useIsKeyboardVisible(): boolean {
  const [isVisible, setVisible] = useState(false);
  useEffect(() => {
    const listeners = [
      Keyboard.addListener("keyboardDidShow", () => setVisible(true)),
      Keyboard.addListener("keyboardDidHide", () => setVisible(false)),
    ];
    return () => listeners.forEach((listener) => listener.remove());
  }, []);
  return isVisible;
}
