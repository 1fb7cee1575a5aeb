import type { SectionListProps } from "#/ui/lists/listProps";
import { WindowedList, type WindowedListEntry } from "#/ui/lists/WindowedList.web";
import { RowLineContext } from "#/ui/rows/Rows";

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
        render: () => (
          <RowLineContext value={index < section.data.length - 1}>
            {renderItem({ item, index, section })}
          </RowLineContext>
        ),
      })),
      ...(renderSectionFooter
        ? [{ key: `${sectionKey}:footer`, isHeader: true, render: () => renderSectionFooter({ section }) }]
        : []),
    ];
  });
  return <WindowedList {...list} entries={entries} hasStickyHeaders={stickySectionHeadersEnabled} />;
}
