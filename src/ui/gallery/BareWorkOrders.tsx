/** For `bench/workOrderList.mjs`: the tab of the work orders, with React Native's own list and plain rows. */
import { useState } from "react";
// oxlint-disable-next-line no-restricted-imports -- The bare list is the yardstick.
import { AppRegistry, FlatList, Pressable, StyleSheet, Text, TextInput, View } from "react-native";

const makeRows = (name: string, count: number) =>
  Array.from({ length: count }, (_, index) => ({ id: index + 1, title: `${name} ${index + 1}` }));

const lists = { "To Do": makeRows("Replace the belt of pump", 5000), Done: makeRows("Replaced belt", 2000) };

function BareWorkOrders() {
  const [query, setQuery] = useState("");
  const [name, setName] = useState<keyof typeof lists>("To Do");
  const wanted = query.toLowerCase();
  return (
    <View style={styles.screen}>
      <TextInput role="searchbox" value={query} onChangeText={setQuery} />
      {(["To Do", "Done"] as const).map((tab) => (
        <Pressable key={tab} role="tab" onPress={() => setName(tab)}>
          <Text>{tab}</Text>
        </Pressable>
      ))}
      <FlatList
        key={name}
        style={styles.list}
        data={lists[name].filter(({ title }) => title.toLowerCase().includes(wanted))}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <View style={styles.row}>
            <Text>{item.title}</Text>
            <Text>#{item.id}</Text>
          </View>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 }, list: { flex: 1 }, row: { height: 94 } });

AppRegistry.registerComponent("WorkOrders", () => BareWorkOrders);
AppRegistry.runApplication("WorkOrders", { rootTag: document.getElementById("root") });
