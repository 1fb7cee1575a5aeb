import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { baseUnit } from "#/theme/Dimensions";
import { Button } from "#/ui/controls/Button";
import { PlusIcon } from "#/ui/icons/actions";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  image: ReactNode;
  heading: string;
  text: ReactNode;
  buttonText?: string;
  onPress?: () => void;
}

export const OverviewSheetEmptyState = ({ image, heading, text, buttonText, onPress }: Props) => (
  <View style={styles.column}>
    {image}
    <ThemedText color="textDefault" size="Big" weight="SemiBold" textAlign="center">
      {heading}
    </ThemedText>
    <ThemedText color="textDefault" size="Medium" textAlign="center">
      {text}
    </ThemedText>
    {!!buttonText && onPress && <Button text={buttonText} icon={PlusIcon} isFlex={false} onPress={onPress} />}
  </View>
);

const styles = StyleSheet.create({
  column: { alignItems: "center", gap: 2 * baseUnit, padding: 4 * baseUnit },
});
