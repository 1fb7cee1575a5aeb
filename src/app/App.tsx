/*
 * Shows one greeting inside the provider that supplies safe area insets.
 */
import { Text, View } from "react-native";
import { SafeAreaProvider } from "react-native-safe-area-context";

export function App() {
  return (
    <SafeAreaProvider>
      <View>
        <Text>Hello</Text>
      </View>
    </SafeAreaProvider>
  );
}
