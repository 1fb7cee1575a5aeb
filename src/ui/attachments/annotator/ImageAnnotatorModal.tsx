import type { ClientAttachment } from "#/data/upload/ClientAttachment";
import type { ScreenProps } from "#/layouts/screens";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentProps } from "#/platform/navigation/types";
import { ImageAnnotator } from "#/ui/attachments/annotator/ImageAnnotator";
import { useWillUnmount } from "#/ui/hooks/useWillUnmount";

type Props = ComponentProps & ScreenProps["modals.imageannotator"];

/** Opens between picking pictures and uploading them. */
export function ImageAnnotatorModal({
  componentId,
  clientAttachments,
  allowToTakeExtraPhotos = false,
  onDone,
  onDismiss,
}: Props) {
  useWillUnmount(() => onDismiss?.());

  function finish(result: ClientAttachment[]) {
    onDone(result);
    void navigation.dismissModal(componentId);
  }

  return (
    <ImageAnnotator
      clientAttachments={clientAttachments}
      allowToTakeExtraPhotos={allowToTakeExtraPhotos}
      onDone={finish}
    />
  );
}
