import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { baseUnit } from "#/theme/Dimensions";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  text: string;
  subText?: string | null;
  /** Gives what is shown instead of the plain text. */
  decorateText?: (text: string) => ReactNode;
  children?: ReactNode;
}

/** The texts in the row of an entity. */
export const EntityRowTexts = ({ text, subText, decorateText, children }: Props) => (
  <View style={styles.column}>
    <ThemedText color="textDefault" size="Normal">
      {decorateText ? decorateText(text) : text}
    </ThemedText>
    {subText ? (
      <ThemedText color="textSupporting" size="Small">
        {subText}
      </ThemedText>
    ) : null}
    {children}
  </View>
);

const styles = StyleSheet.create({ column: { paddingVertical: baseUnit } });
