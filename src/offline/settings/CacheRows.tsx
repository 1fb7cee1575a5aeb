import { CACHE_NETWORK, CACHE_SELECTOR, type OfflineSettings } from "#/data/store/offlineSettings";
import { formatForDetails } from "#/i18n/dates";
import { useTexts } from "#/i18n/entityLabels";
import { useLocalizationInformation } from "#/i18n/useLocalizationInformation";
import { HelpText } from "#/offline/settings/HelpText";
import { SectionRow } from "#/ui/rows/SectionRow";
import { Spacer } from "#/ui/containers/Spacer";
import { Rows } from "#/ui/rows/Rows";
import { useActions } from "#/ui/sheets/useActions";
import { ThemedText } from "#/ui/text/ThemedText";

export interface CacheRowsProps {
  settings: OfflineSettings;
  /** In megabytes. */
  freeSpace: number;
  /** The cache is being updated. */
  isBusy: boolean;
  onChooseCache: (cache: CACHE_SELECTOR) => void;
  onChooseNetwork: (network: CACHE_NETWORK) => void;
  onRefresh: () => Promise<void>;
  onClear: () => void;
}

const CACHE_CHOICES = [
  CACHE_SELECTOR.ASSIGNED_TO_ME,
  CACHE_SELECTOR.ASSIGNED_TO_ME_OR_TEAMS,
  CACHE_SELECTOR.NONE,
];
/** Wi-Fi can't be chosen here, but still holds where it is stored. */
const NETWORK_CHOICES = [CACHE_NETWORK.ANY_NETWORK, CACHE_NETWORK.MANUAL];

/** What is cached, and when. Nothing of it can be changed in offline mode. */
export function CacheRows({
  settings: { cache, network, isOffline, lastSync },
  freeSpace,
  isBusy,
  onChooseCache,
  onChooseNetwork,
  onRefresh,
  onClear,
}: CacheRowsProps) {
  const { t, labels } = useTexts();
  const { dateFormatLocale } = useLocalizationInformation().userLocalizationInfo;
  const showActions = useActions();
  const cacheTexts = {
    [CACHE_SELECTOR.ASSIGNED_TO_ME]: t("me"),
    [CACHE_SELECTOR.ASSIGNED_TO_ME_OR_TEAMS]: t("meOrMyTeams", labels),
    [CACHE_SELECTOR.NONE]: t("offline-settings::disableCaching"),
  };
  const networkTexts = {
    [CACHE_NETWORK.ANY_NETWORK]: t("offline-settings::syncSelector.connectedToNetwork"),
    [CACHE_NETWORK.WIFI]: t("offline-settings::syncSelector.connectedToWIFI"),
    [CACHE_NETWORK.MANUAL]: t("offline-settings::syncSelector.manually"),
  };

  function offer<Choice extends number>(
    title: string,
    choices: Choice[],
    texts: Record<Choice, string>,
    onChoose: (choice: Choice) => void,
  ) {
    showActions(
      choices.map((choice) => ({ text: texts[choice], onPress: () => onChoose(choice) })),
      title,
    );
  }
  const chooseCache = () =>
    offer(
      t("offline-settings::cacheWorkOrdersThatAreAssigned", labels),
      CACHE_CHOICES,
      cacheTexts,
      onChooseCache,
    );
  const chooseNetwork = () =>
    offer(t("offline-settings::syncWorkOrdersWhen", labels), NETWORK_CHOICES, networkTexts, onChooseNetwork);

  const updating = isBusy && t("offline-settings::updatingCache");
  return (
    <>
      <Rows>
        <SectionRow
          label={t("offline-settings::availableStorage")}
          labelFullWidth
          content={t("offline-settings::countMB", { count: Math.round(freeSpace) })}
          contentAccent
        />
        <SectionRow
          label={t("offline-settings::cacheAssignedTo", labels)}
          labelFullWidth
          textContentMaxLines={3}
          content={cacheTexts[cache]}
          contentAccent={isOffline}
          onPress={isOffline ? undefined : chooseCache}
        />
        {cache !== CACHE_SELECTOR.NONE && (
          <SectionRow
            label={t("offline-settings::updateCacheWhen")}
            labelFullWidth
            textContentMaxLines={3}
            content={networkTexts[network]}
            contentAccent={isOffline}
            onPress={isOffline ? undefined : chooseNetwork}
          />
        )}
      </Rows>
      <Spacer />
      {cache === CACHE_SELECTOR.NONE ? (
        <ThemedText color="textSupporting" size="Small" textAlign="center">
          {t("offline-settings::cachingIsDisabled")}
        </ThemedText>
      ) : (
        <>
          <Rows>
            <SectionRow
              label={t("offline-settings::cacheLastUpdated")}
              labelFullWidth
              textContentMaxLines={3}
              content={
                lastSync
                  ? formatForDetails(lastSync, dateFormatLocale)
                  : updating || t("offline-settings::neverUpdateNow")
              }
              contentAccent={!isBusy}
              helpText={
                !!lastSync &&
                !isOffline && <HelpText>{updating || t("offline-settings::tapToUpdateCache")}</HelpText>
              }
              onPress={isOffline || isBusy ? undefined : onRefresh}
            />
            {!isOffline && (
              <SectionRow
                label={t("offline-settings::clearLocalCache")}
                labelDanger
                labelFullWidth
                chevronDanger
                onPress={onClear}
              />
            )}
          </Rows>
          <Spacer />
        </>
      )}
    </>
  );
}
