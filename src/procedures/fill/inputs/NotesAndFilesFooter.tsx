import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { TextButton } from "#/procedures/fields/TextButton";
import { FillRowFileInput } from "#/procedures/fill/files/FillRowFileInput";
import { FillRowNotes } from "#/procedures/fill/inputs/FillRowNotes";
import type { KindRowProps } from "#/procedures/fill/KindRowProps";
import { COMPLETION_INFO_BY_DEFAULT, IInspectionRadioOptionValue } from "#/procedures/shared/choices";
import { makePlusIconText } from "#/ui/avatars/PlusCountBubble";
import { ThemedText } from "#/ui/text/ThemedText";

/** Notes and files for an answer. Once open it stays so, unless only an answer such as "FAIL" has opened it. */
export function NotesAndFilesFooter(row: KindRowProps) {
  const { value, notes, isReadOnly, files } = row;
  const { t } = useTranslation();
  const [isExpanded, setExpanded] = useState(false);
  const [notesActivated, setNotesActivated] = useState(false);
  const hasContent = typeof notes === "string" || files.attachments.length > 0;
  if (hasContent && !isExpanded) setExpanded(true);
  if (!value) return null;

  const notesInput = (
    <FillRowNotes row={row} isActivated={notesActivated} onActivate={() => setNotesActivated(true)} />
  );

  if (!isExpanded && !notesActivated && !COMPLETION_INFO_BY_DEFAULT.includes(value)) {
    return isReadOnly ? null : (
      <View style={styles.line}>
        {notesInput}
        <TextButton
          text={makePlusIconText(t("procedures-form::items.attachment.defaultPlacehoder"))}
          onPress={() => setExpanded(true)}
        />
      </View>
    );
  }

  // Gone as soon as one is picked, not when its upload ends: the questions below would move under the finger.
  const asksForPicture =
    COMPLETION_INFO_BY_DEFAULT.includes(value) && files.attachments.length === 0 && !isReadOnly;
  return (
    <>
      {asksForPicture && (
        <ThemedText color="textSupporting" size="Small">
          {t(
            `procedures-details::formRadio.${value === IInspectionRadioOptionValue.FAIL ? "attachToShowFailure" : "attachToShowFlag"}`,
          )}
          :
        </ThemedText>
      )}
      <FillRowFileInput {...row} />
      {notesInput}
    </>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: "row", flexWrap: "wrap", justifyContent: "space-between" },
});
