/*
 * Lays out four figures as a grid of tiles and opens the matching sheet on a press. The variant's
 * name ties this together: it finds the icon, title and result field in `figures`, and is what
 * `onOpenSheet` receives. Loading goes before failure: during a retry the tiles return with their
 * spinners, and an error replaces them only when nothing is loading.
 */
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { useTexts } from "#/i18n/entityLabels";
import type { IOverviewStatisticsQuery } from "#/overview/data/OverviewStatisticsQuery.generated";
import { figures } from "#/overview/figures/figures";
import { OverviewStatisticTile } from "#/overview/figures/OverviewStatisticTile";
import { cardStyle } from "#/overview/page/cardStyle";
import { OverviewSection } from "#/overview/page/OverviewSection";
import { QueryFailure } from "#/overview/page/QueryFailure";
import { useCallLimiter } from "#/overview/page/useCallLimiter";
import type { OpenStatusSheet } from "#/overview/sheets/useStatusSheet";
import { hasRoomForTiles, isLargeDevice } from "#/platform/device/deviceClasses";
import { useOrganizationPermissions } from "#/session/organizationPermissions";
import { baseUnit } from "#/theme/Dimensions";

const GAP = 2 * baseUnit;
/**
 * The failure card's height is worked out from this too: two rows of 16 units with a gap of 2 make
 * 2 * 18 - 2 = 34 units.
 */
const TILE_HEIGHT = (hasRoomForTiles ? 16 : 9) * baseUnit;

interface Props {
  statisticsData?: IOverviewStatisticsQuery;
  statisticsLoading: boolean;
  error?: Error;
  onRetry: () => void;
  onOpenSheet: OpenStatusSheet;
}

export function OverviewStatistics({
  statisticsData,
  statisticsLoading,
  error,
  onRetry,
  onOpenSheet,
}: Props) {
  const { t, labels } = useTexts();
  const canApprove = useOrganizationPermissions().workRequests?.approve;
  const { width } = useWindowDimensions();
  // One limiter serves the whole grid, so presses on different tiles go through the same limit.
  const open = useCallLimiter(onOpenSheet);

  // Those who may approve requests see the pending ones in third place, others what is due today.
  // Either way there are four, which the rows below rely on.
  const variants = [
    "highPriority",
    "overdue",
    canApprove ? "pendingRequests" : "dueToday",
    "completed",
  ] as const;
  const usualColumns = isLargeDevice(width) ? 4 : 2;
  const columns = hasRoomForTiles ? usualColumns : 1;
  // The number of columns must divide the four variants. Two columns give two rows, `slice(0, 2)`
  // and `slice(2, 4)`; three would give a length of 1.33, which `Array.from` cuts to 1, and the
  // last tile would be lost.
  const rows = Array.from({ length: variants.length / columns }, (_, row) =>
    variants.slice(row * columns, (row + 1) * columns),
  );

  function renderTile(variant: (typeof variants)[number]) {
    // `field` names the count within the query's organization. Without data the tile gets 0.
    const { Icon, color, title, field } = figures[variant];
    return (
      <OverviewStatisticTile
        key={variant}
        Icon={Icon}
        iconColor={color}
        label={t(title, labels)}
        value={statisticsData?.me?.organization?.[field] ?? 0}
        loading={statisticsLoading}
        showAsBlock={hasRoomForTiles}
        onPress={() => open(variant)}
      />
    );
  }

  return (
    <OverviewSection title={t("workOrders::workOrdersStatus", labels)}>
      <View style={styles.grid}>
        {error && !statisticsLoading ? (
          // As high as the tiles, so that nothing below moves.
          <View style={[cardStyle, { minHeight: rows.length * (TILE_HEIGHT + GAP) - GAP }]}>
            <QueryFailure error={error} onRetry={onRetry} />
          </View>
        ) : (
          rows.map((row, index) => (
            <View key={index} style={styles.row}>
              {row.map(renderTile)}
            </View>
          ))
        )}
      </View>
    </OverviewSection>
  );
}

const styles = StyleSheet.create({
  grid: { gap: GAP, marginHorizontal: GAP },
  row: { flexDirection: "row", gap: GAP, minHeight: TILE_HEIGHT },
});
