import { StyleSheet, View } from "react-native";
import { IWorkOrderTimeType } from "#/data/schema.generated";
import { formatDuration } from "#/i18n/durations";
import { useTranslation } from "#/i18n/i18n";
import { formatCentsCurrency } from "#/i18n/money";
import { useLocalizationInformation } from "#/i18n/useLocalizationInformation";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { TimerIcon } from "#/ui/icons/actions";
import { ListItemLayout } from "#/ui/lists/ListItemLayout";
import { ListItemThumbnail } from "#/ui/lists/ListItemThumbnail";
import { ThemedText } from "#/ui/text/ThemedText";
import { EntryDescription, TimeAgo } from "#/workorders/details/entries/entryTexts";
import { getTimeTypeLabel2 } from "#/workorders/shared/time/timeTypes";
import type { IWorkOrderTimeListItemFragment } from "#/workorders/shared/time/WorkOrderTimeListItem.generated";

interface Props {
  time: IWorkOrderTimeListItemFragment;
  onPress?: () => void;
}

export function UserWorkOrderTimeItem({
  time: { duration, startTime, type, createdAt, hourlyRate, description },
  ...row
}: Props) {
  const { t, i18n } = useTranslation();
  const localization = useLocalizationInformation();
  return (
    <ListItemLayout style={styles.row} {...row} actions={row.onPress && <ListItemLayout.Chevron />}>
      <View style={styles.title}>
        <ThemedText color="textDefault" size="Normal" weight="Medium">
          {formatDuration(duration)}
        </ThemedText>
        {!!startTime && <TimerIcon size={14} fill={Colors.accent} />}
      </View>
      <ThemedText style={ListItemThumbnail.bodyTextStyle}>
        {`${getTimeTypeLabel2(i18n, type)} - `}
        <TimeAgo date={createdAt} />
      </ThemedText>
      {!!hourlyRate && (
        <ThemedText style={ListItemThumbnail.bodyTextStyle}>
          {t("work-orders-time::amountPerHour", { amount: formatCentsCurrency(hourlyRate, localization) })}
        </ThemedText>
      )}
      {type === IWorkOrderTimeType.Other && <EntryDescription description={description} />}
    </ListItemLayout>
  );
}

const styles = StyleSheet.create({
  row: { paddingLeft: baseUnit },
  title: { flexDirection: "row", alignItems: "center", gap: baseUnit, marginBottom: 4 },
});
