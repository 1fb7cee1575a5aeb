import { StyleSheet, View } from "react-native";
import type { FileOfEntity } from "#/layouts/props/entities";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { FileAttachmentRow } from "#/ui/attachments/FileAttachmentRow";
import { openFile } from "#/ui/links/openFile";

export const FileAttachmentList = ({ attachments }: { attachments: readonly FileOfEntity[] }) => (
  <View style={styles.column}>
    {attachments.map((attachment) => (
      <FileAttachmentRow
        key={attachment.id}
        attachment={attachment}
        mimeType={attachment.mimeType}
        fileName={attachment.fileName}
        onPress={() => openFile(attachment)}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  column: {
    flex: 1,
    gap: 10,
    padding: 2 * baseUnit,
    backgroundColor: Colors.backgroundDefault,
  },
});
