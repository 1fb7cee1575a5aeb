import { StyleSheet, View } from "react-native";
import { APP_NAME } from "#/config/constants";
import type { ScreenProps } from "#/layouts/screens";
import { CloseTextButton } from "#/parts/codes/CloseTextButton";
import { QRCode } from "#/parts/codes/QRCode";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentProps } from "#/platform/navigation/types";
import { Dimensions } from "#/theme/Dimensions";
import { ThemedText } from "#/ui/text/ThemedText";

type Props = ScreenProps["modals.barcodeviewer"] & ComponentProps;

const SIDE = 256;

/** An entity's code, large enough for another device to scan it. */
export const BarcodeViewerModal = ({ componentId, entityName, barcodeValue }: Props) => (
  <View style={styles.screen}>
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
    <CloseTextButton color="textEmphasis" onPress={() => void navigation.dismissModal(componentId)} />
  </View>
);

const { baseUnit } = Dimensions;

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: "center", justifyContent: "center" },
  column: { width: SIDE, gap: baseUnit },
  symbol: { marginVertical: 3 * baseUnit },
});
