import { StyleSheet, View } from "react-native";
import { Numpad } from "#/auth/workstation/Numpad";
import { useTranslation } from "#/i18n/i18n";
import { isTallDevice } from "#/platform/device/deviceClasses";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { ScrollView } from "#/ui/containers/ScrollView";
import { BottomButtonBar } from "#/ui/controls/BottomButtonBar";
import { Button } from "#/ui/controls/Button";
import { Touchable } from "#/ui/controls/Touchable";
import { Loader } from "#/ui/feedback/Loader";
import { ThemedText } from "#/ui/text/ThemedText";

export const PIN_LENGTH = 4;

interface Props {
  title: string;
  /** The digits entered so far. */
  code: string;
  pinLength: number;
  /** Shows dots in place of the digits. */
  secureTextEntry?: boolean;
  failedMessage?: string;
  isSubmitting?: boolean;
  canSubmit?: boolean;
  submitButtonLabel?: string;
  onKeyPress: (digit: string) => void;
  onDeleteLast: () => void;
  /** Adds a button at the foot. */
  onSubmitPin?: () => void;
  /** Adds a link below the keys. */
  onForgotPin?: () => void;
}

export function PinScreen({
  title,
  code,
  pinLength,
  secureTextEntry = false,
  failedMessage = "",
  isSubmitting = false,
  canSubmit = false,
  submitButtonLabel = "",
  onKeyPress,
  onDeleteLast,
  onSubmitPin,
  onForgotPin,
}: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        <ThemedText
          role="heading"
          color="textDefault"
          textAlign="center"
          maxFontSizeMultiplier={1.5}
          style={styles.title}
        >
          {title}
        </ThemedText>
        <View style={styles.entry}>
          <View style={styles.status}>
            {isSubmitting ? (
              <Loader size="small" />
            ) : (
              <ThemedText role="alert" color="error" size="Small" textAlign="center">
                {failedMessage || " "}
              </ThemedText>
            )}
          </View>
          <CodeBoxes code={code} length={pinLength} isHidden={secureTextEntry} />
        </View>
        <Numpad onKeyPress={onKeyPress} onDeleteLast={onDeleteLast} />
        {onForgotPin && (
          <Touchable hitSlop={baseUnit} onPress={onForgotPin} style={styles.link}>
            <ThemedText color="textEmphasis" size="Medium" weight="Medium" maxFontSizeMultiplier={1.5}>
              {t("workstationMode::actions.forgotPIN")}
            </ThemedText>
          </Touchable>
        )}
      </ScrollView>
      {onSubmitPin && (
        <BottomButtonBar
          leftButton={<Button text={submitButtonLabel} disabled={!canSubmit} onPress={onSubmitPin} />}
        />
      )}
    </View>
  );
}

interface CodeBoxesProps {
  code: string;
  length: number;
  isHidden: boolean;
}

/** Only the keys below write into them. */
const CodeBoxes = ({ code, length, isHidden }: CodeBoxesProps) => (
  <View accessible role="status" aria-label={`${code.length} / ${length}`} style={styles.boxes}>
    {Array.from({ length }, (_, index) => (
      <View key={index} style={styles.box}>
        {isHidden && index < code.length ? (
          <View style={styles.dot} />
        ) : (
          <ThemedText
            color="textDefault"
            size={isTallDevice ? "VeryHuge" : "Big"}
            maxFontSizeMultiplier={1.2}
          >
            {code[index] ?? ""}
          </ThemedText>
        )}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.backgroundDefault },
  content: {
    flexGrow: 1,
    alignItems: "center",
    justifyContent: "space-evenly",
    paddingVertical: baseUnit,
  },
  title: { width: "80%", fontSize: (isTallDevice ? 3 : 2) * baseUnit },
  entry: { alignItems: "center", width: "80%" },
  status: { minHeight: 3 * baseUnit, justifyContent: "center" },
  boxes: { flexDirection: "row", gap: 20, marginTop: baseUnit },
  box: {
    width: 50,
    height: (isTallDevice ? 6 : 5) * baseUnit,
    alignItems: "center",
    justifyContent: "center",
    borderBottomWidth: 2,
    borderBottomColor: Colors.accent,
  },
  dot: { width: 16, height: 16, borderRadius: 8, backgroundColor: Colors.textDefault },
  link: { minHeight: 44, justifyContent: "center", paddingHorizontal: 2 * baseUnit },
});
