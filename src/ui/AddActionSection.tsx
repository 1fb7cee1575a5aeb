/*
 * Lays out a titled section with a description and, below it, a link that starts the action. It
 * keeps no state: the texts come from the caller, and a press on the link goes straight to the
 * caller's `onAction`.
 */
import { StyleSheet, View } from "react-native";
import { AddActionLink } from "#/ui/AddActionLink";
import { Section } from "#/ui/Section";
import { Spacer } from "#/ui/Spacer";
import { ThemedText } from "#/ui/ThemedText";
import { Dimensions } from "#/ui/theme/Dimensions";
import { Fonts } from "#/ui/theme/Fonts";

interface Props {
  title: string;
  description: string;
  actionText: string;
  onAction: () => void;
  /**
   * Handed to `Section` as it is. No default is set here, so leaving it out passes `undefined`.
   */
  showTopBorder?: boolean;
  showBottomBorder?: boolean;
}

/** A section that invites to create the first of something. */
export const AddActionSection = ({
  title,
  description,
  actionText,
  onAction,
  showTopBorder,
  showBottomBorder,
}: Props) => (
  <Section title={title} showTopBorder={showTopBorder} showBottomBorder={showBottomBorder}>
    <View style={styles.content}>
      <ThemedText color="textDefault" size="Normal" style={styles.description}>
        {description}
      </ThemedText>
      <Spacer />
      <AddActionLink text={actionText} onPress={onAction} />
    </View>
  </Section>
);

const { baseUnit } = Dimensions;

/**
 * There is no top padding in `content`; the space between description and link comes from the
 * `Spacer`.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: 2 * baseUnit, paddingBottom: baseUnit },
  description: { lineHeight: 1.5 * Fonts.sizeMedium },
});
