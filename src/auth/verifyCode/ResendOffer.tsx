import { StyleSheet, View } from "react-native";
import type { ResendCountdown } from "#/auth/verifyCode/useResendCountdown";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { useTranslation } from "#/i18n/i18n";
import { showAlert } from "#/platform/controls/showAlert";
import { Clipboard } from "#/platform/device/clipboard";
import { baseUnit } from "#/theme/Dimensions";
import { Touchable } from "#/ui/controls/Touchable";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  countdown: ResendCountdown;
  codeLength: number;
  onPaste: (code: string) => void;
  /** Resolves to whether a new code was sent. */
  onResend: () => Promise<boolean>;
}

/** Offers to paste a copied code or to send another one. It shows up after a while: most people don't need it. */
export function ResendOffer({ countdown, codeLength, onPaste, onResend }: Props) {
  const { t } = useTranslation();
  const { secondsLeft, restart } = countdown;
  if (secondsLeft === null) return null;
  const canResend = secondsLeft === 0;

  async function paste() {
    const text = await Clipboard.getString().catch((error: unknown) => {
      logErrorAndGetMessage(error, "AuthVerifyCodeForm::handlePaste");
      showAlert(t("error"), t("errors.clipboardAccessDenied"));
      return "";
    });
    if (text.length !== codeLength || !/^\d+$/.test(text)) return;
    onPaste(text);
    // The next person who uses the device must not find the code there.
    await Clipboard.setString("");
  }

  return (
    <View style={styles.container}>
      <Touchable onPress={() => void paste()} hitSlop={10}>
        <ThemedText color="textEmphasis" size="Normal">
          {t("pasteFromClipboard")}
        </ThemedText>
      </Touchable>
      <ThemedText
        role="timer"
        color="textSupporting"
        size="Normal"
        style={[styles.clock, canResend && styles.hidden]}
      >
        {`0:${String(secondsLeft).padStart(2, "0")}`}
      </ThemedText>
      <View style={styles.line}>
        <ThemedText color="textDefault" size="Normal">
          {t("auth::verifyCodeForm.didntGetCode")}
        </ThemedText>
        <Touchable
          disabled={!canResend}
          hitSlop={10}
          onPress={async () => {
            if (await onResend()) restart();
          }}
        >
          <ThemedText color={canResend ? "textEmphasis" : "mediumGray"} size="Normal">
            {t("actions.resend")}
          </ThemedText>
        </Touchable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { alignItems: "center", gap: 2 * baseUnit },
  /** Digits of equal width keep the text in place while it counts. */
  clock: { fontVariant: ["tabular-nums"] },
  hidden: { opacity: 0 },
  line: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", columnGap: baseUnit },
});
