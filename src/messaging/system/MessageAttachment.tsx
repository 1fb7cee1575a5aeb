import { StyleSheet, View } from "react-native";
import type { IAttachmentFragment } from "#/data/fragments/AttachmentFragment.generated";
import { MessageThreadRowPictureInternal } from "#/messaging/threads/rows/MessageThreadRowPictureInternal";
import { baseUnit } from "#/theme/Dimensions";
import { MessageThreadRowFileInternal } from "#/ui/tokenizedText/MessageThreadRowFileInternal";

export const MessageAttachment = ({ attachment }: { attachment: IAttachmentFragment }) => (
  <View style={styles.row}>
    {attachment.__typename === "ImageAttachment" && (
      <MessageThreadRowPictureInternal attachment={attachment} />
    )}
    {attachment.__typename === "FileAttachment" && <MessageThreadRowFileInternal attachment={attachment} />}
  </View>
);

const styles = StyleSheet.create({ row: { alignItems: "flex-start", marginTop: baseUnit } });
