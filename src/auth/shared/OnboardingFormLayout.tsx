import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { OnboardingScrollContainer } from "#/auth/shared/OnboardingScrollContainer";
import { isShortDevice } from "#/platform/device/deviceClasses";
import { baseUnit } from "#/theme/Dimensions";
import { Thumbnail as RoundThumbnail } from "#/ui/avatars/Thumbnail";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  children: ReactNode;
  /** As a rule a `BottomActionBar`. */
  footer?: ReactNode;
  noHorizontalPadding?: boolean;
  isLocked?: boolean;
  onContactSupport?: () => void;
}

/** The page of the sign-in, sign-up and onboarding screens; its parts go inside the children. */
export function OnboardingFormLayout({ footer, ...props }: Props) {
  return <OnboardingScrollContainer {...props} safeAreaView={footer} />;
}

/** The room above the title of a page that has no picture there. */
function NotificationSpacer() {
  return <View style={styles.notificationSpacer} />;
}

function FormRowSpacer() {
  return <View style={styles.formRowSpacer} />;
}

interface TitleBlockProps {
  children: ReactNode;
  includeBottomSpacing?: boolean;
  style?: StyleProp<ViewStyle>;
}

function TitleBlock({ children, includeBottomSpacing = true, style }: TitleBlockProps) {
  return (
    <View style={[styles.titleBlock, includeBottomSpacing && styles.spaceBelow, style]}>{children}</View>
  );
}

interface TextProps {
  children: ReactNode;
  textAlign?: "center" | "left";
}

function Title({ children, textAlign }: TextProps) {
  return (
    <ThemedText
      role="heading"
      color="textEmphasis2"
      size="Big"
      weight="SemiBold"
      lineHeightMultiple={1.5}
      textAlign={textAlign}
      maxFontSizeMultiplier={1.5}
      style={styles.title}
    >
      {children}
    </ThemedText>
  );
}

function Subtitle({ children, textAlign }: TextProps) {
  return (
    <ThemedText
      color="textEmphasis2"
      size="Normal"
      lineHeightMultiple={1.5}
      textAlign={textAlign}
      maxFontSizeMultiplier={1.5}
      style={styles.subtitle}
    >
      {children}
    </ThemedText>
  );
}

function Thumbnail({ thumbnail }: { thumbnail: string }) {
  return (
    <View style={styles.thumbnail}>
      <RoundThumbnail thumbnail={thumbnail} size={84} shadow />
    </View>
  );
}

OnboardingFormLayout.NotificationSpacer = NotificationSpacer;
OnboardingFormLayout.FormRowSpacer = FormRowSpacer;
OnboardingFormLayout.TitleBlock = TitleBlock;
OnboardingFormLayout.Title = Title;
OnboardingFormLayout.Subtitle = Subtitle;
OnboardingFormLayout.Thumbnail = Thumbnail;

const styles = StyleSheet.create({
  notificationSpacer: { height: 6 * baseUnit },
  formRowSpacer: { height: 2 * baseUnit },
  titleBlock: { paddingHorizontal: 2 * baseUnit },
  spaceBelow: { marginBottom: (isShortDevice ? 2 : 4) * baseUnit },
  title: { marginBottom: baseUnit },
  subtitle: { marginTop: 2 * baseUnit },
  thumbnail: { alignItems: "center", marginBottom: 2 * baseUnit },
});
