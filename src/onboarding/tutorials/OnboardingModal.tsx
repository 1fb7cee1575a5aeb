import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { isShortDevice } from "#/platform/device/deviceClasses";
import { Colors } from "#/theme/Colors";
import { ColorsTransparent } from "#/theme/ColorsTransparent";
import { baseUnit } from "#/theme/Dimensions";
import { Fonts } from "#/theme/Fonts";
import { ScrollView } from "#/ui/containers/ScrollView";
import { Touchable } from "#/ui/controls/Touchable";
import { CloseIcon } from "#/ui/icons/actions";
import { SuccessCheckmarkImage } from "#/ui/illustrations/noticeImages";
import { WorkOrderPlaceholderImage } from "#/ui/illustrations/workOrderImages";
import { ThemedText } from "#/ui/text/ThemedText";

interface PartProps {
  children: ReactNode;
}

interface Props extends PartProps {
  onDismiss: () => void;
}

/** The frame of onboarding's small modals: a card on the dimmed screen. A tap beside it does nothing. */
export function OnboardingModal({ children, onDismiss }: Props) {
  const { t } = useTranslation();
  return (
    // Scrolls, since a phone on its side has less room than the card needs.
    <ScrollView alwaysBounceVertical={false} style={styles.backdrop} contentContainerStyle={styles.center}>
      <View style={styles.card}>
        {children}
        <Touchable aria-label={t("common::actions.close")} style={styles.close} onPress={onDismiss}>
          <CloseIcon size={16} fill={Colors.iconDefault} />
        </Touchable>
      </View>
    </ScrollView>
  );
}

function Title({ children }: PartProps) {
  return (
    <ThemedText role="heading" color="textDefault" weight="SemiBold" textAlign="center" style={styles.title}>
      {children}
    </ThemedText>
  );
}

function Subtitle({ children }: PartProps) {
  return (
    <ThemedText
      color="textDefault"
      size={isShortDevice ? "Small" : "Medium"}
      lineHeightMultiple={1.5}
      textAlign="center"
      style={styles.subtitle}
    >
      {children}
    </ThemedText>
  );
}

const BigCheckmark = () => <SuccessCheckmarkImage width={80} height={80} style={styles.picture} />;

const WorkOrderPlaceholder = () => (
  <WorkOrderPlaceholderImage width={80} height={80} style={styles.picture} />
);

const ButtonWrapper = ({ children }: PartProps) => <View style={styles.buttons}>{children}</View>;

OnboardingModal.Title = Title;
OnboardingModal.Subtitle = Subtitle;
OnboardingModal.BigCheckmark = BigCheckmark;
OnboardingModal.WorkOrderPlaceholder = WorkOrderPlaceholder;
OnboardingModal.ButtonWrapper = ButtonWrapper;

const margin = (isShortDevice ? 2 : 3) * baseUnit;
const textMargin = (isShortDevice ? 1 : 2) * baseUnit;
const titleSize = isShortDevice ? Fonts.sizeBig : Fonts.sizeVeryBig;

const styles = StyleSheet.create({
  backdrop: { flex: 1, backgroundColor: ColorsTransparent.black(0.32) },
  center: { flexGrow: 1, alignItems: "center", justifyContent: "center", padding: margin },
  card: {
    width: "100%",
    maxWidth: 400,
    alignItems: "center",
    padding: margin,
    paddingTop: 4 * baseUnit,
    borderRadius: 1.5 * baseUnit,
    backgroundColor: Colors.backgroundDefault,
  },
  close: { position: "absolute", top: 0, right: 0, padding: 2 * baseUnit },
  picture: { marginBottom: textMargin },
  title: { fontSize: titleSize, lineHeight: 1.33 * titleSize },
  subtitle: { marginVertical: textMargin },
  buttons: { flexDirection: "row", alignSelf: "stretch" },
});
