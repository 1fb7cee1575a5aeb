import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import type { PendingWorkOrder } from "#/data/store/offlineData";
import type { SyncState } from "#/data/store/offlineSyncing";
import { formatDuration } from "#/i18n/durations";
import { useTranslation } from "#/i18n/i18n";
import { Trans } from "#/i18n/Trans";
import type { CachedWorkOrder } from "#/offline/files/cachedFiles";
import { getPendingTime } from "#/offline/pending/mergeWorkOrderForDisplay";
import { hasFailed } from "#/offline/progress/useOfflineSyncingState";
import { baseUnit } from "#/theme/Dimensions";
import { WorkOrderPlaceholder } from "#/ui/illustrations/placeholders";
import { ListItemThumbnail } from "#/ui/lists/ListItemThumbnail";
import { ThemedText } from "#/ui/text/ThemedText";
import { getWorkOrderPlace } from "#/workorders/shared/getWorkOrderName";
import { WorkOrderStatusBadge } from "#/workorders/shared/status/WorkOrderStatusBadge";

/** A work order with all that waits to be sent for it. */
export interface WorkOrderToSync {
  workOrder: CachedWorkOrder;
  record: PendingWorkOrder;
  commentCount: number;
  uploadCount: number;
  /** Absent before the first attempt. */
  syncState?: SyncState;
}

interface Props {
  entry: WorkOrderToSync;
  onPress?: () => void;
}

export function PendingWorkOrderSyncRow({ entry, ...row }: Props) {
  const { t } = useTranslation();
  const { workOrder, syncState } = entry;
  const place = getWorkOrderPlace(workOrder, 2);
  return (
    <ListItemThumbnail
      {...row}
      title={`#${workOrder.seqId} – ${workOrder.title}`}
      thumbnail={workOrder.thumbnail}
      thumbnailPlaceholder={WorkOrderPlaceholder}
      renderTitleSuffix={
        syncState &&
        (() => (
          <ThemedText
            color={hasFailed(syncState) ? "error" : "textSupporting"}
            size="Small"
            style={styles.suffix}
          >
            {hasFailed(syncState) ? t("error") : t("offline::syncing")}
          </ThemedText>
        ))
      }
    >
      {!!place && <ThemedText style={ListItemThumbnail.bodyTextStyle}>{place}</ThemedText>}
      {syncState?.error ? (
        <ThemedText color="error" size="Small">
          {syncState.error}
        </ThemedText>
      ) : (
        <Changes {...entry} />
      )}
    </ListItemThumbnail>
  );
}

function Changes({ record, commentCount, uploadCount }: WorkOrderToSync) {
  const { t } = useTranslation();
  const rowCount = Object.keys(record.procedureData ?? {}).length;
  return (
    <View style={styles.lines}>
      {record.status && (
        <View style={styles.status}>
          <Line>{t("offline-syncing::workOrderRow.statusWillBeUpdatedTo")}</Line>
          <WorkOrderStatusBadge status={record.status} />
        </View>
      )}
      {commentCount > 0 && (
        <Line>
          <Trans
            i18nKey="offline-syncing::workOrderRow.countCommentWillBeSent"
            count={commentCount}
            components={{ pendingMessageCount: <Amount>{commentCount}</Amount> }}
          />
        </Line>
      )}
      {!!record.timeEntries?.length && (
        <Line>
          <Trans
            i18nKey="offline-syncing::workOrderRow.timeEntriesWillBeLogged"
            components={{ timeEntries: <Amount>{formatDuration(getPendingTime(record))}</Amount> }}
          />
        </Line>
      )}
      {rowCount > 0 && (
        <Line>
          <Trans
            i18nKey="offline-syncing::workOrderRow.countProcedureFieldWillBeUpdated"
            count={rowCount}
            components={{ procedureFieldCount: <Amount>{rowCount}</Amount> }}
          />
        </Line>
      )}
      {uploadCount > 0 && (
        <Line>
          <Trans
            i18nKey="offline-syncing::workOrderRow.countAttachmentUploaded"
            count={uploadCount}
            components={{ attachmentCount: <Amount>{uploadCount}</Amount> }}
          />
        </Line>
      )}
    </View>
  );
}

interface TextProps {
  children: ReactNode;
}

const Line = ({ children }: TextProps) => (
  <ThemedText style={ListItemThumbnail.bodyTextStyle}>- {children}</ThemedText>
);

const Amount = ({ children }: TextProps) => (
  <ThemedText color="textEmphasis" weight="SemiBold">
    {children}
  </ThemedText>
);

const styles = StyleSheet.create({
  suffix: { marginLeft: baseUnit },
  lines: { gap: 2 },
  status: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: baseUnit },
});
