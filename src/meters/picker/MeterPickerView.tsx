import { useTexts } from "#/i18n/entityLabels";
import { quoteQueryString2 } from "#/i18n/quotes";
import type { IMeterPickerMeterFragment as Meter } from "#/meters/picker/MeterPickerMeterFragment.generated";
import { getMeterPlace } from "#/meters/shared/getMeterPlace";
import { Thumbnail } from "#/ui/avatars/Thumbnail";
import { MeterPlaceholder } from "#/ui/illustrations/placeholders";
import { LoadMoreFooter } from "#/ui/lists/LoadMoreFooter";
import { EmptySearch } from "#/ui/pickers/EmptySearch";
import { MultiListPicker } from "#/ui/pickers/MultiListPicker";

interface Props {
  relevantMeters: readonly Meter[];
  otherMeters: readonly Meter[];
  searchQuery: string;
  onPick: (meters: Meter[]) => void;
  onFetchMore?: () => Promise<unknown>;
}

const renderThumbnail = ({ thumbnail }: Meter, size: number) => (
  <Thumbnail thumbnail={thumbnail} placeholder={MeterPlaceholder} size={size} />
);

export function MeterPickerView({ relevantMeters, otherMeters, searchQuery, onPick, onFetchMore }: Props) {
  const { t, i18n, labels } = useTexts();
  const makeSection = (name: "relevant" | "other" | "all", data: readonly Meter[]) => ({
    title: t(`meters::picker.${name}Title`, {
      ...labels,
      context: searchQuery ? "query" : "",
      query: quoteQueryString2(i18n, searchQuery),
    }),
    data,
    renderThumbnail,
  });
  const sections = [
    makeSection("relevant", relevantMeters),
    makeSection(relevantMeters.length > 0 ? "other" : "all", otherMeters),
  ];

  return (
    <MultiListPicker
      singleOnly
      sections={sections.filter(({ data }) => data.length > 0)}
      pickedValues={[]}
      getRowInfo={(meter) => ({ text: meter.name, subText: getMeterPlace(meter) })}
      emptyState={searchQuery !== "" && <EmptySearch emptyText={t("meters::noName", labels)} />}
      footer={<LoadMoreFooter hasMore onFetchMore={onFetchMore} />}
      onPick={(picked) => onPick(picked)}
    />
  );
}
