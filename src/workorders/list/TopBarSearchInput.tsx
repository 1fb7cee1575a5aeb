import { StyleSheet, TextInput, View } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { plainInput } from "#/platform/controls/inputStyles";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { Fonts } from "#/theme/Fonts";
import { NavigationTheme } from "#/theme/NavigationTheme";
import { useLayout } from "#/ui/hooks/useLayout";
import { SearchIcon } from "#/ui/icons/actions";

/** In points, on average. */
const LETTER_WIDTH = 8.4;

interface Props {
  value: string;
  placeholder?: string;
  onChangeText: (text: string) => void;
}

/**
 * A search field as high as the bar that it stands in: it doesn't grow with the system's font, and says only
 * "Search" where its placeholder would be cut.
 */
export function TopBarSearchInput({ value, placeholder, onChangeText }: Props) {
  const { t } = useTranslation();
  const label = placeholder ?? t("search");
  const { width, onLayout } = useLayout();
  const isCut = width > 0 && label.length * LETTER_WIDTH > width;
  return (
    <View style={styles.field}>
      <SearchIcon size={20} fill={Colors.iconDefault} />
      <TextInput
        value={value}
        onChangeText={onChangeText}
        aria-label={label}
        placeholder={isCut ? t("search") : label}
        onLayout={onLayout}
        placeholderTextColor={Colors.textSupporting}
        selectionColor={Colors.accent}
        underlineColorAndroid="transparent"
        clearButtonMode="always"
        inputMode="search"
        enterKeyHint="search"
        autoCorrect={false}
        allowFontScaling={false}
        style={styles.input}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  field: {
    flexDirection: "row",
    alignItems: "center",
    gap: baseUnit,
    height: 40,
    paddingHorizontal: baseUnit,
    borderRadius: 20,
    backgroundColor: NavigationTheme.topBarSearchBarBackground,
  },
  input: {
    flex: 1,
    alignSelf: "stretch",
    minWidth: 0,
    paddingVertical: 0,
    paddingHorizontal: 0,
    color: NavigationTheme.topBarSearchBarText,
    fontSize: Fonts.sizeNormal,
    ...plainInput,
  },
});
