import { useTexts } from "#/i18n/entityLabels";
import { quoteQueryString2 } from "#/i18n/quotes";
import type { IMeterListMeterFragment } from "#/meters/list/MeterListMeter.generated";
import { MeterListRow } from "#/meters/list/MeterListRow";
import { EntityList } from "#/ui/entities/EntityList";
import { MeterPlaceholder } from "#/ui/illustrations/placeholders";
import { EmptyListIntro } from "#/ui/lists/EmptyListIntro";
import { sortByStringKeyAlphabetical } from "#/ui/lists/sorting";

interface Props {
  meters: readonly IMeterListMeterFragment[];
  searchQuery: string;
  onNavigateToMeterDetails: (meterId: number) => void;
  onNavigateToMeterCreate?: () => void;
  onFetchMore?: () => Promise<unknown>;
}

export function MeterListView({
  meters,
  searchQuery,
  onNavigateToMeterDetails,
  onNavigateToMeterCreate,
  onFetchMore,
}: Props) {
  const { t, i18n, labels } = useTexts();
  const query = searchQuery && quoteQueryString2(i18n, searchQuery);

  if (meters.length === 0 && query)
    return <EmptyListIntro icon={MeterPlaceholder} title={t("meters::noName", labels)} subtext={query} />;
  if (meters.length === 0) {
    const meterReadings = labels.meterReadings.toLowerCase();
    return (
      <EmptyListIntro
        icon={MeterPlaceholder}
        title={t("meters::noMetersYet", { meter: labels.meter.toLowerCase() })}
        subtext={
          onNavigateToMeterCreate && t("meters::startAddMeters", { entities: labels.meters, meterReadings })
        }
        callToAction={t("meters::newMeter", labels)}
        onAction={onNavigateToMeterCreate}
      />
    );
  }
  return (
    <EntityList
      // Here, so that further pages and new entities appear in their right places.
      entities={sortByStringKeyAlphabetical("name", meters)}
      title={query && t("meters::meterQuery", { ...labels, query })}
      renderRow={(meter) => (
        <MeterListRow meter={meter} onNavigate={() => onNavigateToMeterDetails(meter.id)} />
      )}
      onFetchMore={onFetchMore}
    />
  );
}
