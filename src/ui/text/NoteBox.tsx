import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Colors } from "#/theme/Colors";
import { baseUnit, borderWidth } from "#/theme/Dimensions";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  title?: ReactNode;
  children?: ReactNode;
  theme?: "success" | "error";
}

export function NoteBox({ title, children, theme }: Props) {
  return (
    <View style={[styles.box, theme && { borderColor: Colors[theme] }]}>
      {!!title && (
        <ThemedText color={theme ?? "textDefault"} size="Small" weight="SemiBold">
          {title}
        </ThemedText>
      )}
      {!!children && (
        <ThemedText color="textDefault" style={[styles.body, !!title && styles.bodyBelowTitle]}>
          {children}
        </ThemedText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    marginHorizontal: 2 * baseUnit,
    marginTop: 2 * baseUnit,
    padding: 1.5 * baseUnit,
    borderRadius: 4,
    borderWidth,
    borderColor: Colors.borderDefault,
  },
  body: { fontStyle: "italic" },
  bodyBelowTitle: { marginTop: baseUnit },
});
