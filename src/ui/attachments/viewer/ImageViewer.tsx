import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { APP_NAME } from "#/config/constants";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { showErrorAlert } from "#/data/errors/showErrorAlert";
import type { PropsOf } from "#/layouts/screens";
import { savePictureToAlbum } from "#/platform/media/photoAlbum";
import { navigation } from "#/platform/navigation/navigation";
import { getDownload } from "#/ui/attachments/viewer/getDownload";
import { ImageViewerHeader, type SaveState } from "#/ui/attachments/viewer/ImageViewerHeader";
import { PictureGallery } from "#/ui/attachments/viewer/PictureGallery";

export function ImageViewer({ componentId, imageUrls, startIndex }: PropsOf<"modals.imageviewer">) {
  const addresses = [imageUrls].flat();
  const last = addresses.length - 1;
  const [index, setIndex] = useState(Math.max(0, Math.min(startIndex, last)));
  /** By the picture's index. */
  const [saved, setSaved] = useState<Readonly<Record<number, SaveState>>>({});

  const download = getDownload(addresses[index] ?? "");
  const close = () => void navigation.dismissModal(componentId);

  const setState = (state: SaveState) => setSaved((old) => ({ ...old, [index]: state }));

  async function save() {
    if (!download) return;
    setState("SAVING");
    try {
      await savePictureToAlbum({
        address: download.address,
        fileName: `zl_image_${Date.now()}.${download.extension}`,
        album: APP_NAME,
      });
      setState("SAVED");
    } catch (error) {
      setState(undefined);
      showErrorAlert(logErrorAndGetMessage(error, "ImageViewer::download"));
    }
  }

  return (
    <View style={styles.screen}>
      <PictureGallery addresses={addresses} index={index} onTurn={setIndex} onClose={close} />
      <ImageViewerHeader
        position={addresses.length > 1 ? `${index + 1} / ${addresses.length}` : undefined}
        saveState={saved[index]}
        onSave={download ? () => void save() : undefined}
        onClose={close}
      />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
