import { StyleSheet } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { getCurrencySymbol } from "#/i18n/money";
import { type Currency, getCurrencySections } from "#/settings/preferences/currencies";
import { Colors } from "#/theme/Colors";
import { baseUnit, borderWidth } from "#/theme/Dimensions";
import { Touchable } from "#/ui/controls/Touchable";
import { SectionList } from "#/ui/lists/SectionList";
import { SectionHeader } from "#/ui/rows/SectionHeader";
import { useSearchBarProvider } from "#/ui/search/SearchBarProvider";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  componentId: string;
  onPick: (code: string) => void;
}

export function CurrencyPicker({ componentId, onPick }: Props) {
  const { i18n } = useTranslation();
  const { query, renderSearchBar } = useSearchBarProvider({ componentId, forceGrayBackground: true });
  return (
    <>
      {renderSearchBar()}
      <SectionList
        style={styles.fill}
        sections={getCurrencySections(i18n, query)}
        keyExtractor={({ codeISO }: Currency) => codeISO}
        renderSectionHeader={({ section }) => <SectionHeader title={section.title} />}
        renderItem={({ item }) => <CurrencyRow {...item} onPress={() => onPick(item.codeISO)} />}
      />
    </>
  );
}

const CurrencyRow = ({ codeISO, currencyName, onPress }: Currency & { onPress: () => void }) => (
  <Touchable style={styles.row} onPress={onPress}>
    <ThemedText color="textDefault" size="Bigger" allowFontScaling={false} style={styles.side}>
      {codeISO}
    </ThemedText>
    <ThemedText color="textDefault" size="Normal" style={styles.fill}>
      {currencyName}
    </ThemedText>
    <ThemedText color="textDefault" size="Bigger" textAlign="center" style={styles.side}>
      {getCurrencySymbol(codeISO)}
    </ThemedText>
  </Touchable>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  row: {
    flexDirection: "row",
    alignItems: "center",
    padding: 2 * baseUnit,
    borderBottomWidth: borderWidth,
    borderBottomColor: Colors.borderSubtle,
  },
  side: { width: 8 * baseUnit },
});
