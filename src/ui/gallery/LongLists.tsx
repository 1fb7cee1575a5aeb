/** For `bench/longList.mjs`: 5,000 rows in the kit's list, or plain ones in React Native's own list. */
// oxlint-disable-next-line no-restricted-imports -- The bare list is the yardstick.
import { AppRegistry, SectionList as BareList, StyleSheet, Text, View } from "react-native";
import { StackedAvatars } from "#/ui/avatars/StackedAvatars";
import { ThumbnailDot } from "#/ui/avatars/Thumbnail";
import { ListItemThumbnail } from "#/ui/lists/ListItemThumbnail";
import { SectionList } from "#/ui/lists/SectionList";
import { SectionHeader } from "#/ui/rows/SectionHeader";
import { ThemedText } from "#/ui/text/ThemedText";

interface Row {
  id: number;
  title: string;
}

/**
 * Ids run on across the sections, from 0 to 4999: row 7 of section 3 gets 3 * 100 + 7 = 307. That
 * keeps the keys unique in the whole list. The data is built once, when the module loads, and both
 * lists share it.
 */
const sections = Array.from({ length: 50 }, (_, section) => ({
  title: `Section ${section}`,
  data: Array.from({ length: 100 }, (_, row): Row => ({
    id: section * 100 + row,
    title: `Replace the belt of pump ${section * 100 + row}`,
  })),
}));

const nothing = () => {};

/** Pictures made of pixels, as those of the image service are. */
const avatars = Array.from({ length: 40 }, (_, index) => {
  const canvas = document.createElement("canvas");
  canvas.width = canvas.height = 112;
  const context = canvas.getContext("2d");
  if (context) {
    // Steps of 9 degrees spread the 40 pictures over the color circle, from hue 0 to 351, so no
    // two are alike.
    context.fillStyle = `hsl(${index * 9} 80% 60%)`;
    context.fillRect(0, 0, 112, 112);
  }
  return canvas.toDataURL();
});
const users = [{ img: avatars[3] }, { img: null }];

/**
 * The id decides the look, so a row is the same whenever it is mounted again. Id 42 takes picture
 * 42 % 40 = 2 and, being divisible by 3, the unread dot; id 43 takes picture 3 and no dot.
 */
const KitRow = ({ id, title }: Row) => (
  <ListItemThumbnail
    title={title}
    thumbnail={avatars[id % avatars.length]}
    dot={id % 3 ? ThumbnailDot.NONE : ThumbnailDot.UNREAD}
    onPress={nothing}
  >
    <View style={styles.line}>
      <ThemedText style={ListItemThumbnail.bodyTextStyle}>Boiler room</ThemedText>
      <StackedAvatars users={users} size={20} />
    </View>
  </ListItemThumbnail>
);

/**
 * Both entries use the same sections and keys, so what differs is the list component and what its
 * rows and headers are made of.
 */
const lists = {
  bare: () => (
    <BareList
      style={styles.list}
      sections={sections}
      keyExtractor={({ id }) => String(id)}
      renderSectionHeader={({ section }) => <Text style={styles.plainHeader}>{section.title}</Text>}
      renderItem={({ item }) => <Text style={styles.plainRow}>{item.title}</Text>}
    />
  ),
  kit: () => (
    <SectionList
      style={styles.list}
      sections={sections}
      keyExtractor={({ id }) => String(id)}
      renderSectionHeader={({ section }) => <SectionHeader title={section.title} />}
      renderItem={({ item }) => <KitRow {...item} />}
    />
  ),
};

/**
 * The plain rows and headers have fixed heights: 50 headers of 36 and 5,000 rows of 72 add up to
 * 361,800 points.
 */
const styles = StyleSheet.create({
  list: { flex: 1 },
  plainHeader: { height: 36 },
  plainRow: { height: 72 },
  line: { flexDirection: "row", justifyContent: "space-between" },
});

// Any hash other than `#kit` gives the bare list. The hash is read when the application starts, so
// changing it later needs a reload. Registration has to come before `runApplication`, which looks
// the component up by name.
AppRegistry.registerComponent("List", () => lists[location.hash === "#kit" ? "kit" : "bare"]);
AppRegistry.runApplication("List", { rootTag: document.getElementById("root") });
