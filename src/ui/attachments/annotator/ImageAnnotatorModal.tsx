import { useRef } from "react";
import type { ClientAttachment } from "#/data/upload/ClientAttachment";
import { useTranslation } from "#/i18n/i18n";
import type { PropsOf } from "#/layouts/screens";
import { showAlert } from "#/platform/controls/showAlert";
import { navigation } from "#/platform/navigation/navigation";
import { ImageAnnotator } from "#/ui/attachments/annotator/ImageAnnotator";
import { useIsTakenAway } from "#/ui/hooks/useIsTakenAway";

/** Opens between picking pictures and uploading them. */
export function ImageAnnotatorModal({
  componentId,
  clientAttachments,
  allowToTakeExtraPhotos = false,
  onDone,
  onDismiss,
}: PropsOf<"modals.imageannotator">) {
  const { t } = useTranslation();
  const isDone = useRef(false);
  const isTakenAway = useIsTakenAway();

  function leave(pictures: ClientAttachment[]) {
    onDismiss?.();
    if (isDone.current || pictures.length === 0 || isTakenAway()) return;
    // The device keeps no photo that was taken from here.
    showAlert(t("attachments::prompts.keepPictures"), undefined, [
      { text: t("actions.no"), style: "destructive" },
      { text: t("actions.yes"), style: "cancel", onPress: () => onDone(pictures) },
    ]);
  }

  function finish(result: ClientAttachment[]) {
    isDone.current = true;
    onDone(result);
    void navigation.dismissModal(componentId);
  }

  return (
    <ImageAnnotator
      clientAttachments={clientAttachments}
      allowToTakeExtraPhotos={allowToTakeExtraPhotos}
      onDone={finish}
      onLeave={leave}
    />
  );
}
