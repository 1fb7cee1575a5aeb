import { StyleSheet, View } from "react-native";
import { getPlaceName } from "#/data/pickedEntities";
import { isOverdue } from "#/i18n/dueDates";
import { useTexts } from "#/i18n/entityLabels";
import { LocalizedDueDate } from "#/i18n/shownDates/localizedDates";
import { getNextReading } from "#/meters/frequencies";
import type { IMeterListMeterFragment } from "#/meters/list/MeterListMeter.generated";
import { useAtThisMoment } from "#/platform/device/useAtThisMoment";
import { baseUnit } from "#/theme/Dimensions";
import { MeterPlaceholder } from "#/ui/illustrations/placeholders";
import { ListItemThumbnail } from "#/ui/lists/ListItemThumbnail";
import { ThemedText } from "#/ui/text/ThemedText";
import { WorkOrderOverdueBadge } from "#/workorders/shared/rows/WorkOrderOverdueBadge";

interface Props {
  meter: IMeterListMeterFragment;
  onNavigate: () => void;
}

export function MeterListRow({ meter, onNavigate }: Props) {
  const { t, labels } = useTexts();
  const { asset, location } = meter;
  const { bodyTextStyle, BLANK } = ListItemThumbnail;
  const due = getNextReading(meter);
  const isLate = useAtThisMoment((now) => !!due && isOverdue(due, now));

  return (
    <ListItemThumbnail
      title={meter.name}
      thumbnail={meter.thumbnail}
      thumbnailPlaceholder={MeterPlaceholder}
      onPress={onNavigate}
      renderTitleSuffix={() => (
        <ThemedText numberOfLines={1} style={[bodyTextStyle, styles.unit]}>
          {meter.unit}
        </ThemedText>
      )}
    >
      <ThemedText style={bodyTextStyle}>
        {asset ? `${labels.asset}: ${getPlaceName(asset)}` : BLANK}
      </ThemedText>
      <View style={styles.line}>
        <ThemedText style={[bodyTextStyle, styles.location]}>
          {location ? `${labels.location}: ${getPlaceName(location)}` : BLANK}
        </ThemedText>
        {isLate && <WorkOrderOverdueBadge />}
        {due && !isLate && (
          <ThemedText numberOfLines={1} color="textSupporting" size="VerySmall" style={styles.due}>
            {t("meters::nextReading", { meterReading: labels.meterReading.toLowerCase() })}{" "}
            <LocalizedDueDate dueDate={due} />
          </ThemedText>
        )}
      </View>
    </ListItemThumbnail>
  );
}

const styles = StyleSheet.create({
  unit: { maxWidth: "35%", marginLeft: baseUnit },
  // The due date goes below a long location, which would be cut short otherwise.
  line: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "flex-end",
    columnGap: baseUnit,
  },
  location: { flexGrow: 1, flexShrink: 1 },
  due: { flexShrink: 1 },
});
