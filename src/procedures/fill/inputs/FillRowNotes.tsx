import { useState } from "react";
import { useTranslation } from "#/i18n/i18n";
import { AsideText } from "#/procedures/fields/AsideText";
import { TextButton } from "#/procedures/fields/TextButton";
import { LongTextInput } from "#/procedures/fill/inputs/LongTextInput";
import type { KindRowProps } from "#/procedures/fill/KindRowProps";
import { makePlusIconText } from "#/ui/avatars/PlusCountBubble";
import { CopyableTokenizedText } from "#/ui/details/CopyableTokenizedText";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  row: KindRowProps;
  /** The person has asked for the input. */
  isActivated: boolean;
  onActivate: () => void;
}

export function FillRowNotes({ row, isActivated, onActivate }: Props) {
  const { t } = useTranslation();
  // Deleting the last letter must not take the input away.
  const [hadText, setHadText] = useState(false);
  if (row.notes && !hadText) setHadText(true);

  if (row.isReadOnly) {
    const { notes } = row.formItem;
    return notes?.text ? (
      <>
        <AsideText>{t("procedures-details::formNote.noteWasLeft")}</AsideText>
        <ThemedText color="textDefault" size="Normal">
          <CopyableTokenizedText {...notes} />
        </ThemedText>
      </>
    ) : null;
  }
  if (!isActivated && !hadText)
    return <TextButton text={makePlusIconText(t("actions.addNote"))} onPress={onActivate} />;
  return (
    <LongTextInput row={row} field="notes" placeholder={t("placeholders.note")} autoFocus={isActivated} />
  );
}
