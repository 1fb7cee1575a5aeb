import { StyleSheet, type TextInputProps, View } from "react-native";
import { baseUnit } from "#/theme/Dimensions";
import { useMultilineInputMaxHeight } from "#/ui/hooks/useMultilineInputMaxHeight";
import { BorderedTextInput } from "#/ui/inputs/BorderedTextInput";
import { MAX_DESCRIPTION_CHAR_LIMIT } from "#/ui/inputs/characterLimits";

const MIN_HEIGHT = 58;

interface Props extends Pick<
  TextInputProps,
  "autoFocus" | "placeholder" | "value" | "onChangeText" | "onFocus" | "onBlur"
> {
  errorText?: string;
}

/** Grows with its text, as long as there is room for it above the keyboard. */
export function DescriptionInput(props: Props) {
  const maxHeight = useMultilineInputMaxHeight();
  return (
    <View style={styles.container}>
      <BorderedTextInput
        {...props}
        multiline
        numberOfLines={4}
        warningLength={MAX_DESCRIPTION_CHAR_LIMIT}
        style={{ minHeight: MIN_HEIGHT, maxHeight }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ container: { marginTop: baseUnit } });
