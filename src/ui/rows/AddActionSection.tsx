import { StyleSheet, View } from "react-native";
import { baseUnit } from "#/theme/Dimensions";
import { Fonts } from "#/theme/Fonts";
import { Spacer } from "#/ui/containers/Spacer";
import { AddActionLink } from "#/ui/rows/AddActionLink";
import { Section } from "#/ui/rows/Section";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  title: string;
  description: string;
  actionText: string;
  onAction?: () => void;
}

/** A section that invites to create the first of something. */
export const AddActionSection = ({ title, description, actionText, onAction }: Props) => (
  <Section title={title}>
    <View style={styles.content}>
      <ThemedText color="textDefault" size="Normal" style={styles.description}>
        {description}
      </ThemedText>
      <Spacer />
      {onAction && <AddActionLink text={actionText} onPress={onAction} />}
    </View>
  </Section>
);

const styles = StyleSheet.create({
  content: { paddingHorizontal: 2 * baseUnit, paddingBottom: baseUnit },
  description: { lineHeight: 1.5 * Fonts.sizeMedium },
});
