import { StyleSheet, View } from "react-native";
import { EmailPicture, PhonePicture } from "#/auth/workstation/pictures/contactPictures";
import { PinPicture } from "#/auth/workstation/pictures/PinPicture";
import { PinReceptionMethod } from "#/auth/workstation/workstationRequests";
import { APP_NAME } from "#/config/constants";
import { useTranslation } from "#/i18n/i18n";
import { baseUnit } from "#/theme/Dimensions";
import { Button } from "#/ui/controls/Button";
import { BottomSheet } from "#/ui/sheets/BottomSheet";
import { MAX_SHEET_HEIGHT } from "#/ui/sheets/sheetMeasures";
import { ThemedText } from "#/ui/text/ThemedText";

interface ContentProps {
  /** Whether a request is running. */
  disabled: boolean;
  email?: string | null;
  phone?: string | null;
  /** Whether the person has no PIN yet. */
  firstTimeUser?: boolean;
  onSubmit: (method: PinReceptionMethod) => void;
}

interface Props extends ContentProps {
  show: boolean;
  onClose: () => void;
}

/** Offers to send a new PIN to the e-mail address or phone number that the organization has of the person. */
export const WorkstationForgotPinSheet = ({ show, onClose, ...props }: Props) => (
  <BottomSheet show={show} height={Math.round(MAX_SHEET_HEIGHT)} onClose={onClose}>
    {({ onCloseSheet }) => <Content {...props} onCloseSheet={onCloseSheet} />}
  </BottomSheet>
);

function Content({
  disabled,
  email,
  phone,
  firstTimeUser = false,
  onSubmit,
  onCloseSheet,
}: ContentProps & { onCloseSheet: () => Promise<void> }) {
  const { t } = useTranslation();
  const close = () => void onCloseSheet();

  if (!email && !phone)
    return (
      <View style={styles.column}>
        <PinPicture style={styles.picture} />
        <Title>{t("workstationMode::errors.noEmailPhone", { appName: APP_NAME })}</Title>
        <Button text={t("actions.backToList")} isFlex={false} style={styles.button} onPress={close} />
      </View>
    );

  const hasChoice = !!email && !!phone;
  const ContactPicture = email ? EmailPicture : PhonePicture;
  const Picture = hasChoice ? PinPicture : ContactPicture;
  const texts = firstTimeUser
    ? {
        title: t("workstationMode::forgotPinSheet.setupTitle"),
        choice: t("workstationMode::forgotPinSheet.setupSubtitle"),
        singleChoice: t("workstationMode::forgotPinSheet.setupSingleChoice"),
        send: t("actions.send"),
      }
    : {
        title: t("workstationMode::forgotPinSheet.forgotPINTitle"),
        choice: t("workstationMode::forgotPinSheet.forgotPINSubtitle"),
        singleChoice: t("workstationMode::forgotPinSheet.forgotPINSingleChoice"),
        send: t("workstationMode::actions.sendRecoveryPIN"),
      };
  const sendButton = (method: PinReceptionMethod, text: string) => (
    <Button
      text={text}
      isFlex={false}
      disabled={disabled}
      style={styles.button}
      onPress={() => {
        onSubmit(method);
        close();
      }}
    />
  );

  return (
    <View style={styles.column}>
      <Picture style={styles.picture} />
      <Title>{texts.title}</Title>
      <ThemedText color="textSupporting" size="Normal" textAlign="center">
        {hasChoice ? texts.choice : texts.singleChoice}
      </ThemedText>
      {hasChoice ? (
        <>
          {sendButton(PinReceptionMethod.EMAIL, t("workstationMode::actions.email"))}
          {sendButton(PinReceptionMethod.SMS, t("workstationMode::actions.sms"))}
        </>
      ) : (
        <>
          <ThemedText color="textDefault" size="Normal" weight="SemiBold" textAlign="center">
            {email || phone}
          </ThemedText>
          {sendButton(email ? PinReceptionMethod.EMAIL : PinReceptionMethod.SMS, texts.send)}
        </>
      )}
    </View>
  );
}

const Title = ({ children }: { children: string }) => (
  <ThemedText role="heading" color="textDefault" size="Big" weight="SemiBold" textAlign="center">
    {children}
  </ThemedText>
);

const styles = StyleSheet.create({
  column: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    gap: 2 * baseUnit,
    paddingHorizontal: 3 * baseUnit,
    paddingBottom: 3 * baseUnit,
  },
  // Shrinks in a low window.
  picture: { flexShrink: 1, marginBottom: baseUnit },
  button: { width: "80%" },
});
