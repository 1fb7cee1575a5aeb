import { StyleSheet } from "react-native";
import type { PropsOf } from "#/layouts/screens";
import { navigation } from "#/platform/navigation/navigation";
import { baseUnit } from "#/theme/Dimensions";
import { CheckMark } from "#/ui/controls/CheckBox";
import { FlatList } from "#/ui/lists/FlatList";
import { ListRow } from "#/ui/rows/ListRow";
import { ThemedText } from "#/ui/text/ThemedText";

type Props = PropsOf<"screens.customfieldoptions.select">;

export function CustomFieldOptionSelectScreen({ componentId, options, selectedOption, onChange }: Props) {
  const choose = (option: string) => {
    onChange(option);
    void navigation.pop(componentId);
  };
  return (
    <FlatList
      data={options}
      keyExtractor={(option) => option}
      extraData={selectedOption}
      renderItem={({ item }) => (
        <ListRow
          role="radio"
          aria-checked={item === selectedOption}
          body={
            <ThemedText color="textDefault" size="Normal" style={styles.text}>
              {item}
            </ThemedText>
          }
          rightIcon={<CheckMark isChecked={item === selectedOption} size={24} />}
          onPress={() => choose(item)}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({ text: { paddingVertical: baseUnit } });
