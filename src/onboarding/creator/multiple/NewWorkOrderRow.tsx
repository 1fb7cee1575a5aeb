import { StyleSheet, View } from "react-native";
import type { Assignee } from "#/data/pickedEntities";
import { useTranslation } from "#/i18n/i18n";
import { getFullName } from "#/i18n/names";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { Colors } from "#/theme/Colors";
import { baseUnit, borderWidth } from "#/theme/Dimensions";
import { TeamThumbnail } from "#/ui/avatars/TeamThumbnail";
import { UserAvatar } from "#/ui/avatars/UserAvatar";
import { Touchable } from "#/ui/controls/Touchable";
import { UserAddIcon } from "#/ui/icons/actions";
import { Chevron } from "#/ui/rows/Chevron";
import { ThemedText } from "#/ui/text/ThemedText";
import type { IWorkOrderListWorkOrderBaseFragment } from "#/workorders/shared/data/list/WorkOrderListWorkOrderBase.generated";
import { getAssignees } from "#/workorders/shared/getAssignees";
import { getTranslatedWorkOrderStatus, statuses } from "#/workorders/shared/status/statuses";

const AVATAR_SIZE = 16;

interface Props {
  workOrder: IWorkOrderListWorkOrderBaseFragment;
  onOpen: () => void;
  onStatus: () => void;
  onAssign: () => void;
}

export function NewWorkOrderRow({ workOrder, onOpen, onStatus, onAssign }: Props) {
  const { t, i18n } = useTranslation();
  const [first, ...others] = getAssignees(workOrder, useAuthUserRole().user?.id);
  const { iconSVG: StatusIcon, color, tint } = statuses[workOrder.status];

  return (
    <View style={styles.row}>
      {/* Behind the chips, not around them: screen readers can't reach a button inside a button. */}
      <Touchable
        aria-label={workOrder.title}
        underlayColor={Colors.lightGray}
        style={StyleSheet.absoluteFill}
        onPress={onOpen}
      />
      <View aria-hidden pointerEvents="none" style={styles.line}>
        <ThemedText color="textDefault" size="Normal" weight="Medium" numberOfLines={1} style={styles.title}>
          {workOrder.title}
        </ThemedText>
        <Chevron />
      </View>
      <View pointerEvents="box-none" style={styles.line}>
        <Touchable
          hitSlop={4}
          style={[styles.chip, tint && { backgroundColor: Colors[tint], borderColor: Colors[tint] }]}
          onPress={onStatus}
        >
          <StatusIcon size={12} fill={Colors[color]} />
          <ThemedText color="textDefault" size="Smaller">
            {getTranslatedWorkOrderStatus(i18n, workOrder.status)}
          </ThemedText>
          <Chevron direction="down" fill={Colors[color]} />
        </Touchable>
        <Touchable hitSlop={4} style={[styles.chip, styles.shrinking]} onPress={onAssign}>
          <Picture assignee={first} />
          <ThemedText color="textDefault" size="Smaller" numberOfLines={1} style={styles.shrinking}>
            {first ? getName(first) : t("actions.assign")}
            {others.length > 0 && `, +${others.length}`}
          </ThemedText>
          <Chevron />
        </Touchable>
      </View>
    </View>
  );
}

const getName = (assignee: Assignee) =>
  assignee.__typename === "User" ? getFullName(assignee) : assignee.name;

function Picture({ assignee }: { assignee: Assignee | undefined }) {
  if (!assignee) return <UserAddIcon size={AVATAR_SIZE} fill={Colors.iconEmphasis} />;
  if (assignee.__typename === "User") return <UserAvatar src={assignee.img} size={AVATAR_SIZE} />;
  return <TeamThumbnail name={assignee.name} color={assignee.color} img={assignee.img} size={AVATAR_SIZE} />;
}

const styles = StyleSheet.create({
  row: {
    gap: baseUnit,
    padding: 2 * baseUnit,
    borderBottomWidth: borderWidth,
    borderBottomColor: Colors.borderSubtle,
  },
  line: { flexDirection: "row", alignItems: "center", gap: baseUnit },
  title: { flex: 1 },
  chip: {
    flexDirection: "row",
    alignItems: "center",
    gap: baseUnit,
    minHeight: 4.5 * baseUnit,
    paddingHorizontal: 1.5 * baseUnit,
    borderWidth: 1,
    borderColor: Colors.accentTint,
    borderRadius: baseUnit,
    backgroundColor: Colors.backgroundDefault,
  },
  shrinking: { flexShrink: 1 },
});
