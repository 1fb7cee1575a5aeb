/*
 * Runs a sectioned list whose refresh and paging are simulated by a one-second wait. Both
 * callbacks wait first and then raise a counter: `refreshes` appears in the title, and `pages`
 * decides how many sections are built.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { timeoutPromise } from "#/platform/runtime/timeoutPromise";
import { Example } from "#/ui/gallery/Example";
import { AsyncRefreshControl } from "#/ui/lists/AsyncRefreshControl";
import { LoadMoreFooter } from "#/ui/lists/LoadMoreFooter";
import { SectionList } from "#/ui/lists/SectionList";
import { ListRow } from "#/ui/rows/ListRow";
import { SectionHeader } from "#/ui/rows/SectionHeader";
import { ThemedText } from "#/ui/text/ThemedText";

const wait = () => timeoutPromise(1000);

/** Pull it down to refresh it. The footer loads more rows. */
export function LongListGallery() {
  const [pages, setPages] = useState(1);
  const [refreshes, setRefreshes] = useState(0);
  // Each page stands for 5 sections of 20 rows, so the list starts with 100 rows and ends with 400
  // at page 4. The array is built anew on each render, also when only `refreshes` has changed.
  const sections = Array.from({ length: pages * 5 }, (_, section) => ({
    title: `Section ${section + 1}`,
    data: Array.from({ length: 20 }, (_, row) => `Row ${row + 1}`),
  }));
  return (
    <Example title={`SectionList, AsyncRefreshControl: refreshed ${refreshes} times`}>
      <View style={styles.screen}>
        <SectionList
          style={styles.list}
          stickySectionHeadersEnabled
          sections={sections}
          keyExtractor={(row) => row}
          renderSectionHeader={({ section }) => <SectionHeader title={section.title} />}
          renderItem={({ item }) => (
            <ListRow
              body={<ThemedText style={ListRow.simpleTextStyle}>{item}</ThemedText>}
              onPress={() => {}}
            />
          )}
          refreshControl={
            <AsyncRefreshControl
              onRefresh={async () => {
                await wait();
                // The updater form reads the count as it is after the wait, not as it was when the
                // pull began.
                setRefreshes((count) => count + 1);
              }}
            />
          }
          ListFooterComponent={
            <LoadMoreFooter
              hasMore={pages < 4}
              onFetchMore={async () => {
                // Once `pages` reaches 4, `hasMore` turns false, so three loads are enough to
                // reach the end.
                await wait();
                setPages((count) => count + 1);
              }}
            />
          }
        />
      </View>
    </Example>
  );
}

/**
 * The fixed height bounds the list, so it scrolls within its own frame and not with the page.
 */
const styles = StyleSheet.create({ screen: { height: 600 }, list: { flex: 1 } });
