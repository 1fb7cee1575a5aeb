import { StyleSheet, View } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { quoteQueryString2 } from "#/i18n/quotes";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { Button } from "#/ui/controls/Button";
import { SearchIcon } from "#/ui/icons/actions";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  query?: string;
  /** Plural. */
  entitiesName?: string;
  title?: string;
  emptyText?: string;
  createText?: string;
  /** Receives the query, as the name of what could be created. */
  onCreate?: (query: string) => void;
}

export function EmptySearch({
  query = "",
  entitiesName = "",
  title,
  emptyText,
  createText = "",
  onCreate,
}: Props) {
  const { t, i18n } = useTranslation();
  const text = query
    ? t("common::emptySearchText", {
        context: "query",
        entities: entitiesName,
        quotedString: quoteQueryString2(i18n, query),
      })
    : t("common::emptySearchText", { entities: entitiesName });
  return (
    <View style={styles.column}>
      <View style={styles.picture}>
        <SearchIcon size={40} fill={Colors.accent} />
      </View>
      <ThemedText
        role="heading"
        accessibilityLiveRegion="polite"
        color="textEmphasis"
        size="Normal"
        weight="SemiBold"
        textAlign="center"
        style={styles.title}
      >
        {title || t("common::emptySearch")}
      </ThemedText>
      <ThemedText color="textDefault" size="Normal" textAlign="center" style={styles.text}>
        {emptyText || text}
      </ThemedText>
      {onCreate && <Button text={createText} isFlex={false} onPress={() => onCreate(query)} />}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: "center", paddingVertical: 6 * baseUnit, paddingHorizontal: 4 * baseUnit },
  picture: {
    width: 96,
    height: 96,
    borderRadius: 48,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: Colors.accentTint,
  },
  title: { marginVertical: 2 * baseUnit },
  text: { marginBottom: 4 * baseUnit },
});
