import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { baseUnit } from "#/theme/Dimensions";
import { ScrollView } from "#/ui/containers/ScrollView";
import { Button } from "#/ui/controls/Button";

/** Without `onPress` there is no button. */
interface Action {
  text: string;
  onPress?: () => void;
}

export interface ResultActions {
  primary: Action;
  secondary: Action;
}

interface Props extends ResultActions {
  children: ReactNode;
}

/** What a scan found, and below it the buttons for what can be done with it. */
export const ResultSheet = ({ primary, secondary, children }: Props) => (
  <ScrollView contentContainerStyle={styles.column}>
    <View style={styles.found}>{children}</View>
    {primary.onPress && <Button isFlex={false} {...primary} />}
    {secondary.onPress && (
      <Button isFlex={false} btnStyle={primary.onPress ? "lightOnDarkTheme" : "theme"} {...secondary} />
    )}
  </ScrollView>
);

const styles = StyleSheet.create({
  column: { flexGrow: 1, gap: baseUnit, padding: 2 * baseUnit },
  found: { flexGrow: 1, justifyContent: "center", paddingBottom: baseUnit },
});
