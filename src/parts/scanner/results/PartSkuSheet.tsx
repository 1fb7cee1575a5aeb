import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useTexts } from "#/i18n/entityLabels";
import type { BarcodeSheetArguments } from "#/layouts/props/barcodes";
import type { PickedPart } from "#/layouts/props/entities";
import { PartListRow } from "#/parts/list/PartListRow";
import { EntityHeader } from "#/parts/scanner/results/EntityHeader";
import { type ResultActions, ResultSheet } from "#/parts/scanner/results/ResultSheet";
import { baseUnit } from "#/theme/Dimensions";
import { ScrollView } from "#/ui/containers/ScrollView";
import { Touchable } from "#/ui/controls/Touchable";
import { PartPlaceholder } from "#/ui/illustrations/placeholders";
import { Rows } from "#/ui/rows/Rows";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props extends Pick<BarcodeSheetArguments, "codeData" | "sheetMode" | "setSheetMode"> {
  parts: readonly PickedPart[];
  getActions: (part: PickedPart) => ResultActions;
}

/** The parts that share a code. Of several, the person first chooses one. */
export function PartSkuSheet({ parts, codeData, sheetMode, setSheetMode, getActions }: Props) {
  const { t, labels } = useTexts();
  const [chosen, setChosen] = useState(parts.length === 1 ? parts[0] : undefined);

  const neededMode = chosen ? "single" : "list";
  useEffect(() => {
    if (sheetMode !== neededMode) setSheetMode(neededMode);
  }, [neededMode, sheetMode, setSheetMode]);

  if (!chosen) {
    return (
      <>
        <View style={styles.header}>
          <EntityHeader
            name={t("qrCode.multiplePartsFound", labels)}
            subtitle={t("qrCode.codeScanned", { code: codeData })}
            placeholder={PartPlaceholder}
          />
        </View>
        <ScrollView>
          <Rows>
            {parts.map((part) => (
              <PartListRow key={part.id} part={part} onPress={() => setChosen(part)} />
            ))}
          </Rows>
        </ScrollView>
      </>
    );
  }

  return (
    <>
      <ResultSheet {...getActions(chosen)}>
        <EntityHeader {...chosen} placeholder={PartPlaceholder} />
      </ResultSheet>
      {parts.length > 1 && (
        <Touchable style={styles.back} onPress={() => setChosen(undefined)}>
          <ThemedText color="textEmphasis" size="Normal">
            {t("actions.backToList")}
          </ThemedText>
        </Touchable>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  header: { padding: 2 * baseUnit },
  back: { position: "absolute", top: 0, left: 0, padding: 2 * baseUnit },
});
