import { lazy, Suspense } from "react";
import { StyleSheet, View } from "react-native";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { Colors } from "#/theme/Colors";
import { ScrollView } from "#/ui/containers/ScrollView";
import { Loader } from "#/ui/feedback/Loader";
import { families } from "#/ui/gallery/families";
import { ListRow } from "#/ui/rows/ListRow";
import { ThemedText } from "#/ui/text/ThemedText";

const chosen = new URLSearchParams(location.search).get("family") ?? "";
const loadFamily = families[chosen];
const Family = loadFamily && lazy(async () => ({ default: await loadFamily() }));

export function Gallery() {
  return (
    <SafeAreaProvider>
      <View style={styles.page}>{Family ? <FamilyPage /> : <FamilyList />}</View>
    </SafeAreaProvider>
  );
}

const FamilyPage = () => (
  <Suspense fallback={<Loader />}>
    <ScrollView contentContainerStyle={styles.family}>{Family && <Family />}</ScrollView>
  </Suspense>
);

const FamilyList = () =>
  Object.keys(families).map((name) => (
    <View key={name}>
      <ListRow
        body={<ThemedText style={ListRow.simpleTextStyle}>{name}</ThemedText>}
        onPress={() => location.assign(`?family=${name}`)}
      />
    </View>
  ));

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.backgroundShadeLegacy },
  family: { paddingVertical: 24 },
});
