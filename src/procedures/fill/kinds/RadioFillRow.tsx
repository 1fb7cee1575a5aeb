import { StyleSheet, View } from "react-native";
import { IFormRowType } from "#/data/schema.generated";
import { useTranslation } from "#/i18n/i18n";
import { getRadioOptionsPicker } from "#/layouts/details";
import { navigation } from "#/platform/navigation/navigation";
import { FieldBox } from "#/procedures/fill/frame/FieldBox";
import { ChoiceButtons } from "#/procedures/fill/inputs/ChoiceButtons";
import { NotesAndFilesFooter } from "#/procedures/fill/inputs/NotesAndFilesFooter";
import type { KindRowProps } from "#/procedures/fill/KindRowProps";
import { Colors } from "#/theme/Colors";
import { borderRadius } from "#/theme/Dimensions";
import { SectionRow } from "#/ui/rows/SectionRow";

/** From this many on, the choices have a screen of their own. */
const MANY_CHOICES = 10;

export function RadioFillRow(row: KindRowProps) {
  const { componentId, formItem, value, isReadOnly, onEdit, onCommit } = row;
  const { t } = useTranslation();
  const choices = formItem.choices ?? [];

  const openPicker = () =>
    void navigation.push(
      componentId,
      getRadioOptionsPicker({
        options: choices.map(({ label }, id) => ({ id, value: label })),
        pickedIndex: choices.findIndex(({ label }) => label === value),
        backButton: t("actions.back"),
        onPick(picked) {
          onEdit({ value: picked, before: value ?? "" });
          onCommit({ value: picked });
        },
      }),
    );

  return (
    <FieldBox row={row}>
      {choices.length >= MANY_CHOICES ? (
        <View style={styles.picker}>
          <SectionRow
            label={value || t("procedures-details::formRadio.chooseOption")}
            labelAccent
            labelFullWidth
            onPress={isReadOnly ? undefined : openPicker}
          />
        </View>
      ) : (
        <ChoiceButtons {...row} />
      )}
      {formItem.type === IFormRowType.RadioYesnona && <NotesAndFilesFooter {...row} />}
    </FieldBox>
  );
}

const styles = StyleSheet.create({
  picker: {
    overflow: "hidden",
    borderWidth: 1,
    borderColor: Colors.borderDefault,
    borderRadius,
  },
});
