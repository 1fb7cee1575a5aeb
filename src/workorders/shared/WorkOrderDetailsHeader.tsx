import { StyleSheet, View } from "react-native";
import { useTexts } from "#/i18n/entityLabels";
import { Colors } from "#/theme/Colors";
import { baseUnit, borderRadius } from "#/theme/Dimensions";
import { Touchable } from "#/ui/controls/Touchable";
import { DeletedNotice } from "#/ui/entities/detailsSections";
import { InProgressIcon } from "#/ui/icons/states";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  title: string;
  archivedAt?: string | null;
  /** The occurrence before it, where the work order repeats. */
  previous?: object | null;
  unreadCommentsCount?: number;
  onShowMessagesTab?: () => void;
}

/** The title above everything that a work order holds. */
export function WorkOrderDetailsHeader({
  title,
  archivedAt,
  previous,
  unreadCommentsCount = 0,
  onShowMessagesTab,
}: Props) {
  const { t, labels } = useTexts();
  return (
    <View style={styles.header}>
      <View style={styles.titleRow}>
        {previous && <InProgressIcon size={16} fill={Colors.iconEmphasis} />}
        <ThemedText
          role="heading"
          selectable
          color="textDefault"
          size="VeryBig"
          weight="Medium"
          style={styles.title}
        >
          {title || " "}
        </ThemedText>
      </View>
      {!!archivedAt && (
        <View style={styles.deleted}>
          <DeletedNotice kind="workOrder" archivedAt={archivedAt} />
        </View>
      )}
      {unreadCommentsCount > 0 && onShowMessagesTab && (
        <Touchable style={styles.note} onPress={onShowMessagesTab}>
          <ThemedText color="textDefault" size="Small">
            {t("work-orders-details::thisWorkOrderHasCountNewUpdate", {
              ...labels,
              count: unreadCommentsCount,
            })}{" "}
            <ThemedText color="textEmphasis" weight="Medium">
              {t("actions.viewActivity")}
            </ThemedText>
          </ThemedText>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { backgroundColor: Colors.backgroundDefault },
  titleRow: { flexDirection: "row", alignItems: "center", gap: baseUnit, padding: 2 * baseUnit },
  title: { flex: 1 },
  // The title and the notice each bring a gap.
  deleted: { marginTop: -2 * baseUnit },
  note: {
    marginHorizontal: 2 * baseUnit,
    marginBottom: baseUnit,
    padding: 1.5 * baseUnit,
    borderRadius,
    backgroundColor: Colors.accentTint,
  },
});
