/*
 * Shows the parts, time and other costs of a work order with their total, as far as `getCostRows`
 * allows it for the organization and the person. Time and other costs lead to their list when
 * there are entries and to the sheet for adding one when there are none. Offline these two can't
 * be tapped, while parts still open.
 */
import { StyleSheet, View } from "react-native";
import { formatDuration } from "#/i18n/durations";
import { useTexts } from "#/i18n/entityLabels";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { useOrganizationFlags } from "#/session/organizationFlags";
import { useOrganizationPermissions } from "#/session/organizationPermissions";
import { baseUnit } from "#/theme/Dimensions";
import { EntityPickSummary } from "#/ui/rows/EntityPickSectionRow";
import { SectionRow } from "#/ui/rows/SectionRow";
import { TotalCostActionSectionRow } from "#/ui/rows/TotalCostActionSectionRow";
import { TotalCostLine } from "#/ui/rows/TotalCostLine";
import type { DetailsLinks } from "#/workorders/details/useDetailsLinks";
import { getCostRows } from "#/workorders/details/view/getCostRows";
import { DetailsSection } from "#/workorders/details/view/DetailsSection";
import type { DetailedWorkOrder } from "#/workorders/shared/data/details/useWorkOrderDetailsQuery";

interface Props extends Pick<
  DetailsLinks,
  "onGoToParts" | "onGoToWorkOrderTimes" | "onGoToWorkOrderExpenditureOverview"
> {
  workOrder: DetailedWorkOrder;
  isOffline: boolean;
  onToggleTimeSheet: () => void;
  onToggleExpenditureSheet: () => void;
}

/**
 * Prefix of the translation keys used below.
 */
const TEXTS = "work-orders-details::costsTracking";

export function WorkOrderCostsSection({ workOrder, isOffline, ...open }: Props) {
  const { t, labels } = useTexts();
  // The hooks are called as arguments here, above the early return, so their order is the same in
  // each render.
  const { parts, time, other, total } = getCostRows(
    workOrder,
    useOrganizationFlags(),
    useOrganizationPermissions(),
    useAuthUserRole().isAdmin,
  );
  // The heading row below has no condition, so without this check it would stand alone in a card.
  if (!parts.isShown && !time.isShown && !other.isShown) return null;

  // Zero counts like a missing total: the row shows the empty text and its tap opens the sheet.
  // The same goes for `count`.
  const totalTime = workOrder.timeInfo?.totalTime;
  const count = workOrder.expenditureInfo?.expenditureCount;
  // The word for adding would promise a tap that isn't there offline, so the row then says that
  // nothing was added.
  const addOr = (offlineText: string) => (isOffline ? offlineText : t("actions.add"));
  // An undefined handler leaves the row without a tap.
  const whenOnline = (onPress: () => void) => (isOffline ? undefined : onPress);

  // With an offset of 1 the first row under the heading has no line above it. Heading, parts, time
  // and total have the indexes 0 to 3, so lines stand above time and total. Rows left out aren't
  // counted: without parts, time moves up to index 1 and loses its line. The total is tested
  // against undefined, so a total of 0 is still shown.
  return (
    <DetailsSection
      borderOffset={1}
      actions={[
        <SectionRow
          key="heading"
          labelFullWidth
          label={t(time.isShown ? `${TEXTS}.timeCostTracking` : `${TEXTS}.costTracking`)}
        />,
        parts.isShown && (
          <TotalCostActionSectionRow
            key="parts"
            rowLabel={labels.parts}
            rowContent={
              <EntityPickSummary
                entities={workOrder.parts?.map(({ part }) => part.name)}
                emptyText={addOr(t("parts::noPartAdded", labels))}
                forceContentAccent={false}
              />
            }
            subRowLabel={t("parts::partsCost", labels)}
            totalCost={parts.cost}
            onPress={open.onGoToParts}
          />
        ),
        time.isShown && (
          <TotalCostActionSectionRow
            key="time"
            rowLabel={t("componentLabels.time")}
            rowContent={totalTime ? formatDuration(totalTime) : addOr(t(`${TEXTS}.noTimeAdded`))}
            subRowLabel={t(`${TEXTS}.timeCostLabel`)}
            totalCost={time.cost}
            onPress={whenOnline(totalTime ? open.onGoToWorkOrderTimes : open.onToggleTimeSheet)}
          />
        ),
        other.isShown && (
          <TotalCostActionSectionRow
            key="other"
            rowLabel={t("titles.otherCosts")}
            rowContent={count ? t(`${TEXTS}.countEntry`, { count }) : addOr(t(`${TEXTS}.noCostAdded`))}
            subRowLabel={t(`${TEXTS}.otherCostsTotal`)}
            totalCost={other.cost}
            onPress={whenOnline(
              count ? open.onGoToWorkOrderExpenditureOverview : open.onToggleExpenditureSheet,
            )}
          />
        ),
        total !== undefined && (
          <View key="total" style={styles.total}>
            <TotalCostLine totalCost={total} color="accentTint" />
          </View>
        ),
      ]}
    />
  );
}

const styles = StyleSheet.create({ total: { padding: 2 * baseUnit } });
