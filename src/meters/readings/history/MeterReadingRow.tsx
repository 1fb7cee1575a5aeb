import { StyleSheet } from "react-native";
import { LocalizedDateDetails } from "#/i18n/shownDates/localizedDates";
import { formatMeasure } from "#/meters/formatMeasure";
import type { IRawMeterReadingFragment } from "#/meters/readings/RawMeterReadingFragment.generated";
import { baseUnit } from "#/theme/Dimensions";
import { ListItemLayout } from "#/ui/lists/ListItemLayout";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  meterReading: IRawMeterReadingFragment;
  unit: string;
  onNavigate?: () => void;
}

export const MeterReadingRow = ({ meterReading, unit, onNavigate }: Props) => (
  <ListItemLayout actions={onNavigate && <ListItemLayout.Chevron />} style={styles.row} onPress={onNavigate}>
    <ThemedText color={meterReading.triggered ? "error" : "textDefault"} size="Normal">
      {formatMeasure(meterReading.value, unit)}
    </ThemedText>
    <ThemedText color="textSupporting" size="Small">
      {meterReading.createdAt && <LocalizedDateDetails date={meterReading.createdAt} />}
    </ThemedText>
  </ListItemLayout>
);

const styles = StyleSheet.create({ row: { paddingLeft: baseUnit } });
