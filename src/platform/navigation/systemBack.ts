import { useEffect } from "react";
import { BackHandler } from "react-native";
import { navigation } from "#/platform/navigation/navigation";

/** The system's back button goes back one step; at the first screen it leaves the app. */
export function useSystemBack(): void {
  useEffect(() => {
    const subscription = BackHandler.addEventListener("hardwareBackPress", () => navigation.goBack());
    return () => subscription.remove();
  }, []);
}
