import { StyleSheet, View } from "react-native";
import { APP_NAME } from "#/config/constants";
import type { PropsOf } from "#/layouts/screens";
import { CloseTextButton } from "#/parts/shared/codes/CloseTextButton";
import { QRCode } from "#/parts/shared/codes/QRCode";
import { navigation } from "#/platform/navigation/navigation";
import { baseUnit } from "#/theme/Dimensions";
import { ScrollView } from "#/ui/containers/ScrollView";
import { ThemedText } from "#/ui/text/ThemedText";

type Props = PropsOf<"modals.barcodeviewer">;

const SIDE = 256;

/** An entity's code, large enough for another device to scan it. */
export const BarcodeViewerModal = ({ componentId, entityName, barcodeValue }: Props) => (
  <>
    <ScrollView contentContainerStyle={styles.screen}>
      <View style={styles.column}>
        <ThemedText color="textDefault" size="Large" weight="SemiBold" textAlign="center">
          {APP_NAME}
        </ThemedText>
        <View style={styles.symbol}>
          <QRCode value={barcodeValue} size={SIDE} />
        </View>
        <ThemedText role="heading" color="textDefault" size="Normal" weight="SemiBold" textAlign="center">
          {entityName}
        </ThemedText>
        <ThemedText color="textSupporting" size="Small" textAlign="center">
          {barcodeValue}
        </ThemedText>
      </View>
    </ScrollView>
    <CloseTextButton color="textEmphasis" onPress={() => void navigation.dismissModal(componentId)} />
  </>
);

const styles = StyleSheet.create({
  // A phone that is held sideways is lower than the code and its texts.
  screen: { flexGrow: 1, alignItems: "center", justifyContent: "center", paddingVertical: 2 * baseUnit },
  column: { width: SIDE, gap: baseUnit },
  symbol: { marginVertical: 3 * baseUnit },
});
