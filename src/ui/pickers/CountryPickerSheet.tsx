import { StyleSheet, Text, View } from "react-native";
import { type I18n, useTranslation } from "#/i18n/i18n";
import { type PhoneNumberCountry, phoneNumberCountries } from "#/i18n/phoneNumbers";
import { quoteQueryString2 } from "#/i18n/quotes";
import { makeSearch } from "#/i18n/strings";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { Touchable } from "#/ui/controls/Touchable";
import { CloseIcon } from "#/ui/icons/actions";
import { SectionList } from "#/ui/lists/SectionList";
import { ListRow } from "#/ui/rows/ListRow";
import { SectionHeader } from "#/ui/rows/SectionHeader";
import { useSearchBarProvider } from "#/ui/search/SearchBarProvider";
import { BottomSheet } from "#/ui/sheets/BottomSheet";
import { MAX_SHEET_HEIGHT } from "#/ui/sheets/sheetMeasures";
import { ThemedText } from "#/ui/text/ThemedText";

interface CountrySection {
  title: string;
  data: readonly PhoneNumberCountry[];
}

const TITLE = "Select country";

const commonCountries = phoneNumberCountries.filter(({ id }) => ["AU", "CA", "US", "GB"].includes(id));

const letters = [...new Set(phoneNumberCountries.map(({ name }) => name.charAt(0)))];

const alphabet: readonly CountrySection[] = letters.map((letter) => ({
  title: letter,
  data: phoneNumberCountries.filter(({ name }) => name.startsWith(letter)),
}));

function getSections(i18n: I18n, query: string): CountrySection[] {
  const { t } = i18n;
  if (query === "") return [{ title: t("titles.commonCountries"), data: commonCountries }, ...alphabet];
  const isFound = makeSearch(query);
  return [
    {
      title: t("entitiesContaining", {
        entities: "Countries",
        quotedString: quoteQueryString2(i18n, query),
      }),
      data: phoneNumberCountries.filter(({ name }) => isFound(name)),
    },
  ];
}

interface Props {
  /** The screen that holds the sheet. */
  componentId: string;
  show: boolean;
  onClose: () => void;
  /** Receives the region code ("CA"). */
  onPick: (country: string) => void;
}

export function CountryPickerSheet({ componentId, show, onClose, onPick }: Props) {
  return (
    <BottomSheet
      show={show}
      height={MAX_SHEET_HEIGHT}
      label={TITLE}
      closeOnDragDown={false}
      closeButton={null}
      onClose={onClose}
    >
      {({ onCloseSheet }) => (
        <Countries
          componentId={componentId}
          onClose={() => void onCloseSheet()}
          onPick={(country) => {
            onPick(country);
            void onCloseSheet();
          }}
        />
      )}
    </BottomSheet>
  );
}

function Countries({ componentId, onClose, onPick }: Omit<Props, "show">) {
  const { t, i18n } = useTranslation();
  const { query, renderSearchBar } = useSearchBarProvider({ componentId });
  return (
    <>
      <View style={styles.header}>
        <Touchable style={styles.close} aria-label={t("actions.close")} onPress={onClose}>
          <CloseIcon size={16} fill={Colors.iconDefault} />
        </Touchable>
        <ThemedText
          role="heading"
          color="textDefault"
          size="Normal"
          weight="SemiBold"
          allowFontScaling={false}
        >
          {TITLE}
        </ThemedText>
        <View style={styles.close} />
      </View>
      {renderSearchBar()}
      <SectionList
        style={styles.list}
        sections={getSections(i18n, query)}
        keyExtractor={({ id }) => id}
        stickySectionHeadersEnabled
        renderSectionHeader={({ section }) => <SectionHeader title={section.title} />}
        renderItem={({ item }) => (
          <ListRow
            leftIcon={<ThemedText size="Bigger">{item.emoji}</ThemedText>}
            body={<Text style={ListRow.simpleTextStyle}>{item.name}</Text>}
            rightIcon={null}
            onPress={() => onPick(item.id)}
          />
        )}
      />
    </>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  close: { width: 5.5 * baseUnit, height: 5.5 * baseUnit, alignItems: "center", justifyContent: "center" },
  list: { flex: 1 },
});
