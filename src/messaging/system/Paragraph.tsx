import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  isDeleted?: boolean;
  children: ReactNode;
}

export const Paragraph = ({ isDeleted, children }: Props) => (
  <ThemedText
    color={isDeleted ? "mediumGray" : "textSupporting"}
    size="Smaller"
    lineHeightMultiple={1.5}
    textAlign="left"
    style={isDeleted && styles.deleted}
  >
    {children}
  </ThemedText>
);

const styles = StyleSheet.create({ deleted: { fontStyle: "italic" } });
