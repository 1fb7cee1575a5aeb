import { StyleSheet, View } from "react-native";
import { getGenderContextForEntityLabel, useTexts } from "#/i18n/entityLabels";
import { type ResultActions, ResultSheet } from "#/parts/scanner/results/ResultSheet";
import { baseUnit } from "#/theme/Dimensions";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props extends ResultActions {
  kind: "asset" | "part";
  codeData: string;
}

export function NotFoundSheet({ kind, codeData, ...actions }: Props) {
  const { t, i18n, labels } = useTexts();
  const context = getGenderContextForEntityLabel(i18n, kind);
  return (
    <ResultSheet {...actions}>
      <View style={styles.column}>
        <ThemedText role="heading" color="textDefault" size="Big" weight="SemiBold" textAlign="center">
          {t("qrCode.notFoundView", { entity: labels[kind], context })}
        </ThemedText>
        <ThemedText color="textSupporting" size="Normal" textAlign="center">
          {t("qrCode.noEntityMatchingCode", { entity: labels[kind], entities: labels.plural[kind], context })}
        </ThemedText>
        <ThemedText color="textDefault" size="Normal" weight="SemiBold" textAlign="center">
          {codeData}
        </ThemedText>
      </View>
    </ResultSheet>
  );
}

const styles = StyleSheet.create({ column: { gap: 1.5 * baseUnit } });
