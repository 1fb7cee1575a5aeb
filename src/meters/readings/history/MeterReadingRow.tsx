import { LocalizedDateDetails } from "#/i18n/LocalizedDateDetails";
import type { IRawMeterReadingFragment } from "#/meters/readings/RawMeterReadingFragment.generated";
import { ListItemLayout } from "#/ui/lists/ListItemLayout";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  meterReading: IRawMeterReadingFragment;
  unit: string;
  showBottomBorder: boolean;
  onNavigate?: () => void;
}

export const MeterReadingRow = ({ meterReading, unit, showBottomBorder, onNavigate }: Props) => (
  <ListItemLayout
    actions={onNavigate && <ListItemLayout.Chevron />}
    showBottomBorder={showBottomBorder}
    onPress={onNavigate}
  >
    <ThemedText color={meterReading.triggered ? "error" : "textDefault"} size="Normal">
      {`${meterReading.value} ${unit}`}
    </ThemedText>
    <ThemedText color="textSupporting" size="Small">
      <LocalizedDateDetails date={meterReading.createdAt} />
    </ThemedText>
  </ListItemLayout>
);
