import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { ThemedText } from "#/ui/text/ThemedText";
import { Dimensions } from "#/theme/Dimensions";

interface Props {
  text: string;
  subText?: string | null;
  /** Takes the place of the text. */
  decorateText?: (text: string) => ReactNode;
  children?: ReactNode;
}

/** What a row says of an entity. */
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

const styles = StyleSheet.create({ column: { paddingVertical: Dimensions.baseUnit } });
