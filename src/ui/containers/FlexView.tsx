import { View, type ViewProps, type ViewStyle } from "react-native";

interface Props extends ViewProps {
  /** "row" unless given. */
  flexDirection?: "row" | "row-reverse" | "column";
  alignItems?: ViewStyle["alignItems"];
  alignContent?: ViewStyle["alignContent"];
  justifyContent?: ViewStyle["justifyContent"];
}

export const FlexView = ({
  flexDirection = "row",
  alignItems,
  alignContent,
  justifyContent,
  style,
  ...props
}: Props) => <View {...props} style={[{ flexDirection, alignItems, alignContent, justifyContent }, style]} />;
