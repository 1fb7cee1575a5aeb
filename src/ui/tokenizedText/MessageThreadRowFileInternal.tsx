import { useEffect, useEffectEvent } from "react";
import { StyleSheet, View } from "react-native";
import type { IAttachmentFragment_FileAttachment } from "#/data/fragments/AttachmentFragment.generated";
import { logger } from "#/outside/logger";
import { Colors } from "#/theme/Colors";
import { getFileExtension } from "#/ui/attachments/getFileExtension";
import { LongPressActions } from "#/ui/controls/LongPressActions";
import { Touchable } from "#/ui/controls/Touchable";
import { FileIcon } from "#/ui/icons/entities";
import { openFile } from "#/ui/links/openFile";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  attachment: IAttachmentFragment_FileAttachment;
  /** The text of the file's message. It is copied together with the file's address. */
  textContent?: string | null;
  /** Given if the message can be deleted. */
  onArchive?: () => void;
}

/** The file of a message. A tap opens it. */
export function MessageThreadRowFileInternal({ attachment, textContent, onArchive }: Props) {
  const { fileName, originalUrl } = attachment;
  const report = useEffectEvent(() => logger.error("Missing filename in attachment", { attachment }));
  useEffect(() => {
    if (!fileName) report();
  }, [fileName]);

  const kind = [getFileExtension(fileName), "File"].filter(Boolean).join(" ");
  return (
    <LongPressActions
      getTextToCopy={() => [originalUrl, textContent].filter(Boolean).join("\n\n")}
      getExtraActions={() =>
        onArchive ? [{ label: "Delete Message", onPress: onArchive, isDestructive: true }] : []
      }
    >
      {({ onLongPress }) => (
        <Touchable style={styles.box} onLongPress={onLongPress} onPress={() => openFile(attachment)}>
          <FileIcon size={32} fill={Colors.iconDefault} />
          <View style={styles.texts}>
            <ThemedText
              color="textDefault"
              size="Small"
              textAlign="left"
              numberOfLines={1}
              ellipsizeMode="middle"
            >
              {fileName}
            </ThemedText>
            <ThemedText color="textSupporting" size="VerySmall" textAlign="left">
              {kind}
            </ThemedText>
          </View>
        </Touchable>
      )}
    </LongPressActions>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: "row",
    alignItems: "center",
    // In the browser a long name without blanks would widen it.
    maxWidth: "100%",
    gap: 8,
    padding: 8,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.borderStrong,
    backgroundColor: Colors.backgroundDefault,
  },
  texts: { flexShrink: 1 },
});
