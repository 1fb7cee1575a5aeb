import { type LayoutChangeEvent, StyleSheet, View } from "react-native";
import type { ITokenizedTextFragment } from "#/data/fragments/TokenizedTextFragment.generated";
import { useTranslation } from "#/i18n/i18n";
import { quoteString2 } from "#/i18n/quotes";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { CopyableTokenizedText } from "#/ui/details/CopyableTokenizedText";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  procedure: { title?: string | null; description?: ITokenizedTextFragment | null };
  /** What it is filled for. */
  subject?: string;
  onLayout?: (event: LayoutChangeEvent) => void;
}

/** Continues the coloured top bar above the fields of a template or of a work order. */
export function ProcedureHeader({ procedure: { title, description }, subject, onLayout }: Props) {
  const { i18n } = useTranslation();
  return (
    <View style={styles.header} onLayout={onLayout}>
      <ThemedText role="heading" color="textInverted" size="VeryBig" weight="Medium">
        {quoteString2(i18n, title ?? "")}
      </ThemedText>
      {!!subject && (
        <ThemedText color="textInverted" size="Medium" weight="Medium">
          {subject}
        </ThemedText>
      )}
      {!!description?.text && (
        <ThemedText color="textInverted" size="Medium">
          <CopyableTokenizedText {...description} />
        </ThemedText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    gap: baseUnit,
    marginBottom: baseUnit,
    paddingHorizontal: 2 * baseUnit,
    paddingBottom: 3 * baseUnit,
    borderBottomLeftRadius: 2 * baseUnit,
    borderBottomRightRadius: 2 * baseUnit,
    backgroundColor: Colors.accent,
  },
});
