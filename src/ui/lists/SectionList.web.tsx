import type { SectionListProps } from "#/ui/lists/listProps";
import { WindowedList, type WindowedListEntry } from "#/ui/lists/WindowedList.web";

export function SectionList<Item, Details>({
  sections,
  renderItem,
  keyExtractor,
  renderSectionHeader,
  renderSectionFooter,
  stickySectionHeadersEnabled = false,
  ...list
}: SectionListProps<Item, Details>) {
  const entries = sections.flatMap((section, sectionIndex): WindowedListEntry[] => {
    const sectionKey = section.key ?? sectionIndex;
    return [
      ...(renderSectionHeader
        ? [{ key: `${sectionKey}:header`, isHeader: true, render: () => renderSectionHeader({ section }) }]
        : []),
      ...section.data.map((item, index) => ({
        key: `${sectionKey}:${keyExtractor(item, index)}`,
        render: () => renderItem({ item, index, section }),
      })),
      ...(renderSectionFooter
        ? [{ key: `${sectionKey}:footer`, isHeader: true, render: () => renderSectionFooter({ section }) }]
        : []),
    ];
  });
  return <WindowedList {...list} entries={entries} hasStickyHeaders={stickySectionHeadersEnabled} />;
}
