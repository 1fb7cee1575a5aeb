import type { Ref } from "react";
import { Keyboard, StyleSheet, TextInput, View } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { plainInput } from "#/platform/controls/inputStyles";
import { isIOS } from "#/platform/device/device";
import { Colors } from "#/theme/Colors";
import { baseUnit, borderWidth } from "#/theme/Dimensions";
import { Fonts } from "#/theme/Fonts";
import { Touchable } from "#/ui/controls/Touchable";
import { SearchIcon } from "#/ui/icons/actions";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  query: string;
  inputRef?: Ref<TextInput>;
  isFocused?: boolean;
  /** Such a field has an edge of its own: no line parts it from the list. */
  forceGrayBackground?: boolean;
  onChangeText: (query: string) => void;
  onChangeFocus: (isFocused: boolean) => void;
}

export function SearchBar({
  query,
  inputRef,
  isFocused,
  forceGrayBackground,
  onChangeText,
  onChangeFocus,
}: Props) {
  const { t } = useTranslation();

  function cancel() {
    onChangeText("");
    Keyboard.dismiss();
  }

  return (
    <View style={[styles.bar, !forceGrayBackground && styles.bottomBorder]}>
      <View style={[styles.field, (isIOS || forceGrayBackground) && styles.pill]}>
        <SearchIcon size={20} fill={Colors.iconDefault} />
        <TextInput
          ref={inputRef}
          value={query}
          onChangeText={onChangeText}
          onFocus={() => onChangeFocus(true)}
          onBlur={() => onChangeFocus(false)}
          aria-label={t("common::search")}
          placeholder={t("common::search")}
          placeholderTextColor={Colors.textSupporting}
          selectionColor={Colors.accent}
          underlineColorAndroid="transparent"
          clearButtonMode="always"
          inputMode="search"
          enterKeyHint="search"
          autoCorrect={false}
          maxFontSizeMultiplier={2}
          style={styles.input}
        />
      </View>
      {isIOS && (isFocused || query !== "") && (
        <Touchable onPress={cancel} hitSlop={12} style={styles.cancel}>
          <ThemedText color="textEmphasis" size="Normal" allowFontScaling={false}>
            {t("common::actions.cancel")}
          </ThemedText>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: 2 * baseUnit,
    paddingVertical: baseUnit,
    backgroundColor: Colors.backgroundDefault,
  },
  bottomBorder: { borderBottomWidth: borderWidth, borderBottomColor: Colors.borderDefault },
  field: { flex: 1, flexDirection: "row", alignItems: "center", gap: baseUnit },
  pill: { paddingHorizontal: baseUnit, borderRadius: 4, backgroundColor: Colors.backgroundShadeLegacy },
  // The padding is the input's own, so that a tap anywhere on the field reaches it.
  input: {
    flex: 1,
    minWidth: 0,
    paddingVertical: 1.5 * baseUnit,
    paddingHorizontal: 0,
    color: Colors.textDefault,
    fontSize: Fonts.sizeNormal,
    ...plainInput,
  },
  cancel: { marginLeft: baseUnit },
});
