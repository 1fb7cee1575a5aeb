import { useRef } from "react";
import { watchSession } from "#/data/session";
import type { ClientAttachment } from "#/data/upload/ClientAttachment";
import { useTranslation } from "#/i18n/i18n";
import type { PropsOf } from "#/layouts/screens";
import { getImageAnnotator } from "#/layouts/viewers";
import { showAlert } from "#/platform/controls/showAlert";
import { navigation } from "#/platform/navigation/navigation";
import { ImageAnnotator } from "#/ui/attachments/annotator/ImageAnnotator";
import { useIsTakenAway } from "#/ui/hooks/useIsTakenAway";

/** Opens between picking pictures and uploading them. */
export function ImageAnnotatorModal({ componentId, ...props }: PropsOf<"modals.imageannotator">) {
  const { clientAttachments, allowToTakeExtraPhotos = false, onDone, onDismiss } = props;
  const { t } = useTranslation();
  const isDone = useRef(false);
  const isTakenAway = useIsTakenAway();

  function leave(pictures: ClientAttachment[]) {
    if (isDone.current || pictures.length === 0 || isTakenAway()) {
      onDismiss?.();
      return;
    }
    const isSignedIn = watchSession();
    // Only "Done" hands them on: a conversation sends several at once.
    const reopen = () => {
      if (isSignedIn())
        void navigation.showModal(getImageAnnotator({ ...props, clientAttachments: pictures }));
    };
    // The device keeps no photo that was taken from here.
    showAlert(t("attachments::prompts.keepPictures"), undefined, [
      { text: t("actions.no"), style: "destructive", onPress: onDismiss },
      { text: t("actions.yes"), style: "cancel", onPress: reopen },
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
