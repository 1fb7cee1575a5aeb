import { useRef } from "react";
import { StyleSheet, View } from "react-native";
import { IFormRowType } from "#/data/schema.generated";
import type { FormItem } from "#/data/store/formTemplateForm";
import { useTranslation } from "#/i18n/i18n";
import type { ItemProps } from "#/procedures/editor/editorProps";
import { TrashIcon } from "#/procedures/editor/icons";
import { changeKind } from "#/procedures/editor/itemRules";
import { FormTemplateFormItemErrorText } from "#/procedures/editor/items/FormTemplateFormItemErrorText";
import { FormTemplateFormItemPreview } from "#/procedures/editor/items/FormTemplateFormItemPreview";
import { IconButton } from "#/procedures/editor/items/IconButton";
import { LabelInput } from "#/procedures/editor/items/LabelInput";
import { MeterLine } from "#/procedures/editor/items/MeterLine";
import { UploadProgressBox } from "#/procedures/editor/items/UploadProgressBox";
import { useReferenceUpload } from "#/procedures/editor/items/useReferenceUpload";
import { KindSelector } from "#/procedures/editor/kinds/KindSelector";
import { confirmAttachmentRemoval } from "#/procedures/fields/confirmAttachmentRemoval";
import { FormItemAttachmentPreview } from "#/procedures/fields/FormItemAttachmentPreview";
import { TextButton } from "#/procedures/fields/TextButton";
import { TYPES_WITH_EDITABLE_CHOICES } from "#/procedures/shared/kinds";
import { Colors } from "#/theme/Colors";
import { baseUnit, borderWidth } from "#/theme/Dimensions";
import { Fonts } from "#/theme/Fonts";
import { Button } from "#/ui/controls/Button";
import { CheckBox } from "#/ui/controls/CheckBox";
import { Switch } from "#/ui/controls/Switch";
import { CameraIcon } from "#/ui/icons/actions";

/** How much of the field stays in sight below its name while that is typed, in points. */
const spaceBelowName: Partial<Record<IFormRowType, number>> = {
  [IFormRowType.Check]: 68,
  [IFormRowType.Text]: 68,
  [IFormRowType.Number]: 68,
  [IFormRowType.NumberAmount]: 68,
  [IFormRowType.RadioStandardTest]: 164,
  [IFormRowType.RadioYesnona]: 164,
};

export function FormTemplateFormFieldItem(props: ItemProps) {
  const { item, isFocused, offersSave, errorText, actions } = props;
  const { localId, type, attachment, attachmentProgress } = item;
  const { t } = useTranslation();
  const change = (changes: Partial<FormItem>) => actions.change(localId, changes);
  const { pickAttachment, giveUpUpload } = useReferenceUpload(change, actions.awaitUpload);
  const toggleTime = () => change({ isDateAndTime: !item.isDateAndTime });
  const removeAttachment = () =>
    confirmAttachmentRemoval(() => change({ attachment: null, attachmentProgress: null }));

  /** The kind that last had written options, and these: a wrong kind, once corrected, doesn't cost them. */
  const written = useRef<Pick<FormItem, "type" | "choices">>(undefined);
  function selectKind(kind: IFormRowType) {
    if (TYPES_WITH_EDITABLE_CHOICES.includes(type)) written.current = { type, choices: item.choices };
    change(changeKind(t, { ...item, ...written.current }, kind));
  }

  function cancel() {
    giveUpUpload();
    actions.cancel(localId);
  }

  return (
    <>
      <LabelInput
        of={props}
        placeholder={t("procedures-form::enterFieldName")}
        spaceBelow={spaceBelowName[type] ?? 112}
        rowStyle={isFocused && styles.editedName}
        style={styles.name}
        prepend={
          type === IFormRowType.Check && (
            <View style={styles.checkBox}>
              <CheckBox isChecked={false} size={24} />
            </View>
          )
        }
      />
      <FormTemplateFormItemErrorText text={errorText} />
      {attachmentProgress ? (
        <UploadProgressBox {...attachmentProgress} />
      ) : (
        attachment && (
          <FormItemAttachmentPreview
            attachment={attachment}
            onRemove={isFocused ? removeAttachment : undefined}
          />
        )
      )}
      <FormTemplateFormItemPreview {...props} />
      {isFocused && type === IFormRowType.Date && (
        <View style={styles.line}>
          <Switch
            aria-label={t("procedures-form::actions.includeTimeField")}
            value={!!item.isDateAndTime}
            onValueChange={toggleTime}
          />
          <TextButton text={t("procedures-form::actions.includeTimeField")} onPress={toggleTime} />
        </View>
      )}
      {isFocused && (
        <View style={styles.line}>
          <KindSelector type={type} onSelect={selectKind} />
          <IconButton
            icon={CameraIcon}
            label={t("procedures-form::items.attachment.filePlaceholder")}
            disabled={!!(attachment ?? attachmentProgress)}
            onPress={pickAttachment}
          />
          <IconButton
            icon={TrashIcon}
            label={t("actions.remove")}
            onPress={() => actions.askToRemove(item)}
          />
        </View>
      )}
      {type === IFormRowType.Meter && <MeterLine {...props} />}
      {offersSave && (
        <View style={styles.line}>
          <Button text={t("actions.save")} disabled={!!attachmentProgress} onPress={actions.save} />
          <Button text={t("actions.cancel")} btnStyle="lightTheme" onPress={cancel} />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  name: { fontWeight: Fonts.weightMedium },
  editedName: { borderBottomWidth: borderWidth, borderBottomColor: Colors.borderDefault },
  checkBox: { marginRight: 1.5 * baseUnit },
  line: { flexDirection: "row", alignItems: "center", gap: baseUnit },
});
