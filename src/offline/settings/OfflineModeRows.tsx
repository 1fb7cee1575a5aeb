import { useTexts } from "#/i18n/entityLabels";
import { HelpText } from "#/offline/settings/HelpText";
import { SectionRow } from "#/ui/rows/SectionRow";
import { Spacer } from "#/ui/containers/Spacer";
import { Switch } from "#/ui/controls/Switch";
import { Touchable } from "#/ui/controls/Touchable";

export interface OfflineModeRowsProps {
  isOffline: boolean;
  isSyncing: boolean;
  /** Work orders with unsent changes. */
  pendingCount: number;
  /** Work orders that the last synchronization has sent. */
  successCount: number;
  onSetIsOffline: (isOffline: boolean) => void;
  onGoToSyncing: () => void;
}

/** The switch, and what waits to be sent. */
export function OfflineModeRows({
  isOffline,
  isSyncing,
  pendingCount,
  successCount,
  onSetIsOffline,
  onGoToSyncing,
}: OfflineModeRowsProps) {
  const { t, labels } = useTexts();
  const label = t("offline-settings::isOffline");
  const whileOnline = isSyncing
    ? t("offline-settings::syncInProgress")
    : t("offline-settings::workOrdersArePending", labels);

  return (
    <>
      <SectionRow
        label={label}
        content={
          <Switch
            aria-label={label}
            value={isOffline}
            disabled={!isOffline && isSyncing}
            onValueChange={onSetIsOffline}
          />
        }
        helpText={
          isOffline ? (
            <HelpText>{t("offline-settings::appIsCurrentlyInOffline", labels)}</HelpText>
          ) : (
            isSyncing && (
              <Touchable onPress={onGoToSyncing} hitSlop={12}>
                <HelpText>{t("offline-settings::appIsCurrentlySyncing")}</HelpText>
              </Touchable>
            )
          )
        }
      />
      {pendingCount + successCount > 0 && <Spacer />}
      {pendingCount > 0 && (
        <SectionRow
          label={t("workOrders::pendingWorkOrders", labels)}
          labelFullWidth
          content={pendingCount}
          helpText={
            <HelpText>
              {isOffline ? t("offline-settings::workOrdersWillBeSync", labels) : whileOnline}
            </HelpText>
          }
          onPress={onGoToSyncing}
        />
      )}
      {pendingCount === 0 && successCount > 0 && (
        <SectionRow
          label={t("offline-settings::syncWorkOrder", { ...labels, count: successCount })}
          labelFullWidth
          content={successCount}
          contentAccent
        />
      )}
    </>
  );
}
