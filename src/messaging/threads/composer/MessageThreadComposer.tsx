import type { RefObject } from "react";
import { StyleSheet, type TextInput, View } from "react-native";
import type { MessageDraft } from "#/data/store/messageInput";
import type { ClientAttachment } from "#/data/upload/ClientAttachment";
import { useTranslation } from "#/i18n/i18n";
import { MessageThreadAttachButton } from "#/messaging/threads/composer/MessageThreadAttachButton";
import { Colors } from "#/theme/Colors";
import { baseUnit, borderWidth } from "#/theme/Dimensions";
import { FileAttachmentRow } from "#/ui/attachments/FileAttachmentRow";
import { Button } from "#/ui/controls/Button";
import { useMultilineInputMaxHeight } from "#/ui/hooks/useMultilineInputMaxHeight";
import { MAX_DESCRIPTION_CHAR_LIMIT } from "#/ui/inputs/characterLimits";
import { RowTextInput } from "#/ui/inputs/RowTextInput";
import { useIsChoiceRunning } from "#/ui/sheets/ActionSheetProvider";

interface Props {
  form: MessageDraft;
  placeholder: string;
  inputRef: RefObject<TextInput | null>;
  onChange: (content: string) => void;
  onAddAttachments: (attachments: ClientAttachment[]) => void;
  onRemoveAttachment: () => void;
  onSubmit: () => void;
}

export function MessageThreadComposer({
  form,
  placeholder,
  inputRef,
  onChange,
  onAddAttachments,
  onRemoveAttachment,
  onSubmit,
}: Props) {
  const { t } = useTranslation();
  // Sent before a picked file has joined the draft, the text would leave without it.
  const isPicking = useIsChoiceRunning();
  const maxHeight = useMultilineInputMaxHeight() - 30;
  const { content = "", clientAttachment } = form;
  const uploaded = clientAttachment ? clientAttachment.attachment : form.attachment;
  const hasAttachment = !!(clientAttachment ?? uploaded);

  return (
    <View style={styles.composer}>
      <RowTextInput
        multiline
        inputRef={inputRef}
        aria-label={placeholder}
        placeholder={placeholder}
        value={content}
        warningLength={MAX_DESCRIPTION_CHAR_LIMIT}
        style={[styles.input, { maxHeight }]}
        onChangeText={onChange}
      />
      {hasAttachment && (
        <View style={styles.attachment}>
          <FileAttachmentRow
            fileName={uploaded?.fileName ?? clientAttachment?.localFile?.name}
            mimeType={uploaded?.mimeType ?? clientAttachment?.localFile?.type}
            helpMessage="Tap to remove"
            onPress={onRemoveAttachment}
          />
        </View>
      )}
      <View style={styles.actions}>
        <MessageThreadAttachButton
          type="FILE"
          disabled={hasAttachment || isPicking}
          onPicked={onAddAttachments}
        />
        <MessageThreadAttachButton
          type="PICTURE"
          disabled={hasAttachment || isPicking}
          onPicked={onAddAttachments}
        />
        <Button
          text={t("actions.send")}
          isSlim
          isFlex={false}
          disabled={isPicking || (!content.trim() && !hasAttachment)}
          onPress={onSubmit}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  composer: {
    borderTopWidth: borderWidth,
    borderTopColor: Colors.borderDefault,
    backgroundColor: Colors.backgroundDefault,
  },
  input: { minHeight: 0, paddingTop: baseUnit, paddingBottom: baseUnit },
  attachment: { paddingHorizontal: 2 * baseUnit },
  actions: {
    flexDirection: "row",
    justifyContent: "flex-end",
    alignItems: "center",
    gap: baseUnit,
    paddingHorizontal: 2 * baseUnit,
    paddingBottom: baseUnit / 2,
  },
});
