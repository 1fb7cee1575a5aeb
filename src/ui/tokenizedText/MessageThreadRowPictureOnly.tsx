import { StyleSheet } from "react-native";
import { resizePictureExact } from "#/config/imageUrls";
import type { IAttachmentFragment_ImageAttachment } from "#/data/fragments/AttachmentFragment.generated";
import { ImageWithLoader } from "#/ui/attachments/ImageWithLoader";
import { useMessagePictureSize } from "#/ui/tokenizedText/messagePictureSize";

interface Props {
  attachment: IAttachmentFragment_ImageAttachment;
}

export function MessageThreadRowPictureOnly({ attachment }: Props) {
  const size = useMessagePictureSize(attachment);
  const { resizableUrl, fileName } = attachment;
  return (
    <ImageWithLoader
      alt={fileName ?? undefined}
      source={{ uri: resizableUrl ? resizePictureExact(resizableUrl, size) : undefined }}
      style={[size, styles.picture]}
    />
  );
}

const styles = StyleSheet.create({ picture: { borderTopLeftRadius: 8, borderTopRightRadius: 8 } });
