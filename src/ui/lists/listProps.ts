import type { ComponentType, ReactElement } from "react";
import type { ScrollViewProps } from "react-native";

type Part = ComponentType | ReactElement | null;

/** The props that both lists share: a selection of those of React Native's lists, with the same meaning. */
export interface ListProps extends Omit<ScrollViewProps, "children" | "horizontal" | "scrollViewRef"> {
  ListHeaderComponent?: Part;
  ListFooterComponent?: Part;
  ListEmptyComponent?: Part;
  /** Anything that the rows depend on besides the data. */
  extraData?: unknown;
}

export interface ListHandle {
  scrollToOffset: (to: { offset: number }) => void;
}

export interface FlatListProps<Item> extends ListProps {
  ref?: (list: ListHandle | null) => void;
  /** Begins at the bottom edge and runs upwards, as a chat does. */
  inverted?: boolean;
  data: readonly Item[] | null | undefined;
  renderItem: (row: { item: Item; index: number }) => ReactElement | null;
  keyExtractor: (item: Item, index: number) => string;
}

/** `data` holds the rows. The section's header can use the rest (`Details`). */
type ListSection<Item, Details> = Details & {
  key?: string;
  data: readonly Item[];
};

export interface SectionListProps<Item, Details> extends ListProps {
  sections: readonly ListSection<Item, Details>[];
  renderItem: (row: {
    item: Item;
    index: number;
    section: ListSection<Item, Details>;
  }) => ReactElement | null;
  keyExtractor: (item: Item, index: number) => string;
  renderSectionHeader?: (info: { section: ListSection<Item, Details> }) => ReactElement | null;
  renderSectionFooter?: (info: { section: ListSection<Item, Details> }) => ReactElement | null;
  /** Headers stay at the top while their section passes. */
  stickySectionHeadersEnabled?: boolean;
}
