import { StyleSheet, View } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { getWorkOrderDetails } from "#/layouts/workOrders";
import { cardStyle } from "#/overview/page/cardStyle";
import { QueryFailure } from "#/overview/page/QueryFailure";
import { OverviewTeamPicker } from "#/overview/todo/OverviewTeamPicker";
import { OverviewToDoEmptyState } from "#/overview/todo/OverviewToDoEmptyState";
import type { OverviewToDoOption } from "#/overview/todo/OverviewToDoOption";
import { navigation } from "#/platform/navigation/navigation";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { UserAvatar } from "#/ui/avatars/UserAvatar";
import { Button } from "#/ui/controls/Button";
import { Loader } from "#/ui/feedback/Loader";
import { WorkOrderPlaceholderImage2 } from "#/ui/illustrations/workOrderImages";
import { Rows } from "#/ui/rows/Rows";
import { ThemedText } from "#/ui/text/ThemedText";
import { WorkOrderListRow } from "#/workorders/shared/rows/WorkOrderListRow";

type Props = OverviewToDoOption & { componentId: string };

/** Room for three rows with names of two lines, and their button: loading changes nothing about its height. */
export const CARD_HEIGHT = 440;

export const OverviewToDoCard = (props: Props) => (
  <View style={styles.card}>
    <View style={styles.header}>
      <Header {...props} />
    </View>
    <View style={styles.body}>
      <Body {...props} />
    </View>
  </View>
);

function Header(props: Props) {
  const { t } = useTranslation();
  const { user } = useAuthUserRole();
  if (props.optionKey === "team") {
    const isUnknown = props.loading ? !props.orgTeamsCount : props.orgTeamsCount === undefined;
    return isUnknown ? null : <OverviewTeamPicker {...props} />;
  }
  const isMine = props.optionKey === "me";
  return (
    <>
      {isMine ? (
        <UserAvatar src={user?.img} size={24} />
      ) : (
        <WorkOrderPlaceholderImage2 width={24} height={24} />
      )}
      <ThemedText color="textDefault" size="Normal" weight="SemiBold" numberOfLines={1} style={styles.fill}>
        {t(isMine ? "workOrders::assignedToMe" : "overview::everythingElse")}
        {props.workOrderCount > 0 && ` (${props.workOrderCount})`}
      </ThemedText>
    </>
  );
}

function Body(props: Props) {
  const { t } = useTranslation();
  const { componentId, optionKey, loading, error, workOrders, hasMore } = props;
  if (loading) return <Loader style={styles.fill} />;
  if (error) return <QueryFailure error={error} onRetry={props.onRefetchQueries} />;
  if (workOrders.length === 0) return <OverviewToDoEmptyState {...props} />;
  return (
    <>
      <Rows>
        {workOrders.map((workOrder) => (
          <WorkOrderListRow
            key={workOrder.id}
            workOrder={workOrder}
            hideThumbnail
            hideRequestedBy
            hideAssignees={optionKey === "me"}
            horizontalPaddingValue={2 * baseUnit}
            onNavigate={() => void navigation.push(componentId, getWorkOrderDetails(workOrder.id))}
          />
        ))}
      </Rows>
      {hasMore && (
        <View style={styles.footer}>
          <Button
            text={t("actions.viewAll")}
            btnStyle="lightTheme"
            isFlex={false}
            onPress={props.onViewAll}
          />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  card: { ...cardStyle, flexGrow: 1, minHeight: CARD_HEIGHT },
  header: {
    flexDirection: "row",
    alignItems: "center",
    gap: baseUnit,
    minHeight: 7.5 * baseUnit,
    paddingHorizontal: 2 * baseUnit,
    borderBottomWidth: 1,
    borderBottomColor: Colors.borderSubtle,
  },
  body: { flexGrow: 1 },
  footer: {
    flexGrow: 1,
    justifyContent: "flex-end",
    paddingHorizontal: 2 * baseUnit,
    paddingBottom: 2 * baseUnit,
  },
});
