import { useState } from "react";
import { StyleSheet, TextInput, View } from "react-native";
import { toPlainDigits } from "#/i18n/numbers";
import { updateWorkstationActivity } from "#/session/workstationActivity";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  /** One box for each digit. */
  length: number;
  value: string;
  onChange: (code: string) => void;
  /** Called when the last digit is there. */
  onFilled: (code: string) => void;
  hasError?: boolean;
  /** What screen readers call the field. */
  label: string;
  autoFocus?: boolean;
}

/** Looks like a box for each digit, but is one input, so that pasting and the system's autofill work as usual. */
export function OneTimeCodeInput({ length, value, onChange, onFilled, hasError, label, autoFocus }: Props) {
  const [isFocused, setFocused] = useState(false);
  const boxes = Array.from({ length }, (_, index) => index);
  return (
    <View style={styles.container}>
      {boxes.map((index) => (
        <View
          key={index}
          style={[
            styles.box,
            isFocused && index === Math.min(value.length, length - 1) && styles.current,
            hasError && styles.error,
          ]}
        >
          <ThemedText color="textDefault" size="VeryHuge" maxFontSizeMultiplier={1.2}>
            {value[index] ?? ""}
          </ThemedText>
        </View>
      ))}
      <TextInput
        value={value}
        aria-label={label}
        autoFocus={autoFocus}
        autoComplete="one-time-code"
        textContentType="oneTimeCode"
        inputMode="numeric"
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        onChangeText={(text) => {
          updateWorkstationActivity();
          // Not `maxLength`, which would cut the last digit off a code that was copied with a blank before it.
          const digits = toPlainDigits(text).replaceAll(/\D/g, "");
          // A whole code that is pasted behind other digits replaces them.
          const start = digits.length - value.length >= length ? value.length : 0;
          const code = digits.slice(start, start + length);
          onChange(code);
          if (code.length === length && code !== value) onFilled(code);
        }}
        style={styles.input}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flexDirection: "row", justifyContent: "center", gap: baseUnit },
  box: {
    flex: 1,
    maxWidth: 5.5 * baseUnit,
    height: 7 * baseUnit,
    alignItems: "center",
    justifyContent: "center",
    borderBottomWidth: 2,
    borderBottomColor: Colors.accent,
  },
  current: { backgroundColor: Colors.accentTint },
  error: { borderBottomColor: Colors.error },
  /**
   * Lies over the boxes: a tap on any of them opens the keyboard. TalkBack passes over what has no opacity at all. The
   * letters are so small that every tap lies behind them: the cursor stays at the end.
   */
  input: { position: "absolute", inset: 0, opacity: 0.01, fontSize: 1 },
});
