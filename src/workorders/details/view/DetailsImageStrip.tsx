/*
 * Fits the picture thumbnails to the window at a ratio of 4:3.
 */
import { useWindowDimensions } from "react-native";
import type { StoredPicture } from "#/ui/attachments/AttachmentImageTile";
import { AttachmentsStrip } from "#/ui/details/AttachmentsStrip";

interface Props {
  imageAttachments: readonly (StoredPicture & { id: number })[];
}

/** If there are several pictures, the next one shows at the edge. */
export function DetailsImageStrip({ imageAttachments }: Props) {
  // In a window 390 wide, several pictures are 390 - 74 = 316 by 237, a single one 324 by 243. The
  // cap gives 400 by 300.
  const width = Math.min(400, useWindowDimensions().width - (imageAttachments.length > 1 ? 74 : 66));
  return (
    <AttachmentsStrip
      imageAttachments={imageAttachments}
      thumbnailSize={{ width, height: 0.75 * width }}
      noPaddingTop
      noPaddingBottom
    />
  );
}
