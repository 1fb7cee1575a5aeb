import { StyleSheet } from "react-native";
import { getGenderContextForEntityLabel } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import { Trans } from "#/i18n/Trans";
import { baseUnit } from "#/theme/Dimensions";
import { Touchable } from "#/ui/controls/Touchable";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  /** The service's sentence. The notice replaces its full stop by a comma and goes on. */
  error: string;
  onPress: () => void;
}

export function DuplicateNotice({ error, onPress }: Props) {
  const { t, i18n } = useTranslation();
  return (
    <Touchable style={styles.notice} hitSlop={baseUnit} onPress={onPress}>
      <ThemedText color="error" size="Small">
        {error.slice(0, -1)},{" "}
        <Trans
          i18nKey="actions.tapHereToEdit"
          values={{ context: getGenderContextForEntityLabel(i18n, "category") }}
          components={{ tapHere: <ThemedText style={styles.link}>{t("actions.tapHere")}</ThemedText> }}
        />
      </ThemedText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  notice: { marginHorizontal: 2 * baseUnit },
  link: { textDecorationLine: "underline" },
});
