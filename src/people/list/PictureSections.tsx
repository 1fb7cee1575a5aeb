import type { ComponentProps, ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { baseUnit } from "#/theme/Dimensions";
import { Loader } from "#/ui/feedback/Loader";
import { AsyncRefreshControl } from "#/ui/lists/AsyncRefreshControl";
import { SectionList } from "#/ui/lists/SectionList";
import { ActionSectionRow } from "#/ui/rows/ActionSectionRow";
import { SectionHeader } from "#/ui/rows/SectionHeader";

export const PICTURE_SIZE = 60;

interface Props<Item> extends Pick<ComponentProps<typeof SectionList>, "ListFooterComponent" | "onScroll"> {
  sections: readonly { key: string; title: string; loading: boolean; data: readonly Item[] }[];
  getRow: (item: Item) => { picture: ReactNode; name: string; details: ReactNode };
  onPress: (id: number) => void;
}

/** The layout that the lists of people and of teams share. */
export const PictureSections = <Item extends { id: number }>({
  sections,
  getRow,
  onPress,
  ...list
}: Props<Item>) => (
  <SectionList
    {...list}
    sections={sections}
    stickySectionHeadersEnabled
    keyExtractor={({ id }: Item) => String(id)}
    renderSectionHeader={({ section: { title, loading } }) => (
      <SectionHeader
        title={title}
        action={loading ? { type: "RENDER", node: <Loader size="small" /> } : undefined}
      />
    )}
    renderItem={({ item }) => {
      const { picture, name, details } = getRow(item);
      return (
        <ActionSectionRow
          left={<View style={styles.picture}>{picture}</View>}
          text={name}
          subText={details && <View style={styles.details}>{details}</View>}
          onPress={() => onPress(item.id)}
        />
      );
    }}
    refreshControl={<AsyncRefreshControl />}
    scrollEventThrottle={16}
  />
);

const styles = StyleSheet.create({
  picture: { marginRight: 2 * baseUnit, marginVertical: baseUnit },
  details: { marginTop: baseUnit / 2 },
});
