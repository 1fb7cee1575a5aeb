/*
 * Draws the prompt that offers a link to the desktop application, in two variants: one for
 * reporting and one for the application as a whole. It keeps no state of its own: the address, the
 * error and the progress come in as props, and input goes back through the callbacks. The address
 * is an editable field only while the account has none and nothing has been sent; otherwise it is
 * plain text.
 */
import { StyleSheet, View } from "react-native";
import { APP_NAME } from "#/config/constants";
import { useTranslation } from "#/i18n/i18n";
import { DismissableOverlay } from "#/onboarding/prompts/DismissableOverlay";
import { Colors } from "#/theme/Colors";
import { Button } from "#/ui/controls/Button";
import { ReportingIcon, ZelmorantIcon } from "#/ui/icons/settings";
import { FloatingLabelTextInput } from "#/ui/inputs/FloatingLabelTextInput";
import { ZLKeyboardTypes } from "#/ui/inputs/ZLKeyboardTypes";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  isReporting: boolean;
  email: string;
  /** Whether the account already has an address, which can't be changed here. */
  hasEmail: boolean;
  /**
   * An empty string means no error. The text input shows the message itself; with a known address
   * there is no input, so a separate alert line carries it.
   */
  errorText: string;
  submitting: boolean;
  isSent: boolean;
  onChangeEmail: (email: string) => void;
  /**
   * Called by the one button in both of its roles, so the caller has to tell sending from closing
   * by `isSent`.
   */
  onSubmit: () => void;
  onClose: () => void;
}

export function GoToDesktopView({
  isReporting,
  email,
  hasEmail,
  errorText,
  submitting,
  isSent,
  onChangeEmail,
  onSubmit,
  onClose,
}: Props) {
  const { t } = useTranslation();
  const app = { appName: APP_NAME };
  // The first half of a translation key, completed below by the variant. With a known address and
  // `isReporting`, the key becomes `goToDesktop::tapToReceiveLinkToReporting`.
  const request = hasEmail ? "tapToReceiveLinkTo" : "enterYourEmailToReceiveLinkTo";
  // A running submission wins over `isSent`. The text also serves as the button's `key`, so a
  // changed label mounts a new button instead of updating the old one.
  const buttonText = submitting
    ? t("goToDesktop::sendingYouTheLink")
    : t(isSent ? "actions.close" : "goToDesktop::actions.sendMeTheLink");

  return (
    <DismissableOverlay onClose={onClose}>
      <View style={styles.badge}>
        {isReporting ? <ReportingIcon size={30} fill={Colors.midBlue} /> : <ZelmorantIcon size={30} />}
      </View>
      <ThemedText role="heading" color="textDefault" size="Big" weight="SemiBold" textAlign="center">
        {isReporting
          ? t("goToDesktop::reportingIsAvailableOnDesktop")
          : t("goToDesktop::tryZelmorantOnDesktop", app)}
      </ThemedText>
      <ThemedText color="textDefault" size="Medium" lineHeightMultiple={1.4} textAlign="center">
        {isReporting ? t(`goToDesktop::${request}Reporting`) : t(`goToDesktop::${request}Desktop`, app)}
      </ThemedText>
      {hasEmail || isSent ? (
        <ThemedText color="textDefault" size="Medium" weight="Medium" textAlign="center">
          {email}
        </ThemedText>
      ) : (
        <FloatingLabelTextInput
          autoFocus
          placeholder={t("componentLabels.email")}
          value={email}
          errorText={errorText}
          editable={!submitting}
          keyboardType={ZLKeyboardTypes.EmailAddress}
          textContentType="emailAddress"
          autoCapitalize="none"
          autoCorrect={false}
          returnKeyType="done"
          onChangeText={onChangeEmail}
        />
      )}
      {hasEmail && !!errorText && (
        <ThemedText role="alert" color="error" size="Small" weight="SemiBold" textAlign="center">
          {errorText}
        </ThemedText>
      )}
      {isSent && (
        <ThemedText role="alert" color="success" size="Medium" weight="Medium" textAlign="center">
          {t("goToDesktop::linkSentCheckInbox")}
        </ThemedText>
      )}
      <Button
        key={buttonText}
        isFlex={false}
        text={buttonText}
        disabled={submitting}
        loading={submitting}
        onPress={onSubmit}
      />
    </DismissableOverlay>
  );
}

/**
 * The radius is half of the width and height, which makes the badge a circle.
 */
const styles = StyleSheet.create({
  badge: {
    width: 80,
    height: 80,
    alignSelf: "center",
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 40,
    backgroundColor: Colors.accentTint,
  },
});
