import { useTexts } from "#/i18n/entityLabels";
import { quoteQueryString2 } from "#/i18n/quotes";
import type { IPartListPartFragment } from "#/parts/list/PartListPart.generated";
import { PartListRow } from "#/parts/list/PartListRow";
import { EntityList } from "#/ui/entities/EntityList";
import { PartPlaceholder } from "#/ui/illustrations/placeholders";
import { EmptyListIntro } from "#/ui/lists/EmptyListIntro";
import { sortByStringKeyAlphabetical } from "#/ui/lists/sorting";

interface Props {
  parts: readonly IPartListPartFragment[];
  searchQuery: string;
  onOpen: (partId: number) => void;
  onCreate?: () => void;
  onFetchMore?: () => Promise<unknown>;
}

export function PartListView({ parts, searchQuery, onOpen, onCreate, onFetchMore }: Props) {
  const { t, i18n, labels } = useTexts();
  const query = searchQuery && quoteQueryString2(i18n, searchQuery);

  if (parts.length > 0) {
    return (
      <EntityList
        // Here, so that further pages and new parts appear in their right places. The service sends the pages by name, too:
        // another order must also be its `sortBy`, as in the picker.
        entities={sortByStringKeyAlphabetical("name", parts)}
        title={query && t("parts-list::partsContainingQuery", { ...labels, query })}
        renderRow={(part) => <PartListRow part={part} onPress={() => onOpen(part.id)} />}
        onFetchMore={onFetchMore}
      />
    );
  }
  if (query) {
    const inLowerCase = { part: labels.part.toLowerCase(), parts: labels.parts.toLowerCase() };
    return (
      <EmptyListIntro
        icon={PartPlaceholder}
        title={t("parts-list::emptySearchState", inLowerCase)}
        subtext={query}
      />
    );
  }
  return (
    <EmptyListIntro
      icon={PartPlaceholder}
      title={t("parts-list::emptyListText")}
      subtext={onCreate && t("parts-list::emptyListTextLink", labels)}
      callToAction={t("parts-list::newPart", labels)}
      onAction={onCreate}
    />
  );
}
