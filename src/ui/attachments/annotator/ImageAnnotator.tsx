import { useEffect, useState } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { setPhotosInHand } from "#/data/storage/appValues";
import type { ClientAttachment } from "#/data/upload/ClientAttachment";
import { isImageMime } from "#/data/upload/mimeTypes";
import { useTranslation } from "#/i18n/i18n";
import { Colors } from "#/theme/Colors";
import { baseUnit, borderRadius, borderWidth } from "#/theme/Dimensions";
import { AccentActionButton } from "#/ui/attachments/AccentActionButton";
import { ImageWithLoader } from "#/ui/attachments/ImageWithLoader";
import { editPhoto } from "#/ui/attachments/picking/editPhoto";
import { selectFromCamera } from "#/ui/attachments/picking/fileSources";
import { RemoveButton } from "#/ui/attachments/RemoveButton";
import { ScrollView } from "#/ui/containers/ScrollView";
import { BottomButtonBar } from "#/ui/controls/BottomButtonBar";
import { Button } from "#/ui/controls/Button";
import { Touchable } from "#/ui/controls/Touchable";
import { useIsTakenAway } from "#/ui/hooks/useIsTakenAway";
import { useSubmission } from "#/ui/hooks/useSubmission";
import { useWillUnmount } from "#/ui/hooks/useWillUnmount";
import { CameraIcon } from "#/ui/icons/actions";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  clientAttachments: ClientAttachment[];
  allowToTakeExtraPhotos: boolean;
  onDone: (clientAttachments: ClientAttachment[]) => void;
  /** Called with what is there when the annotator goes, also after `onDone`. */
  onLeave?: (clientAttachments: ClientAttachment[]) => void;
}

/** Lets the person draw on the pictures that they picked, remove some, and take more. */
export function ImageAnnotator({
  clientAttachments: picked,
  allowToTakeExtraPhotos,
  onDone,
  onLeave,
}: Props) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  const [clientAttachments, setClientAttachments] = useState(picked);
  const { submitting: isTakingMore, submit } = useSubmission();
  useEffect(() => {
    // Others are in the gallery.
    if (!allowToTakeExtraPhotos) return;
    void setPhotosInHand(clientAttachments.flatMap(({ localFile }) => localFile?.uri ?? []));
  }, [allowToTakeExtraPhotos, clientAttachments]);
  const isTakenAway = useIsTakenAway();
  useWillUnmount(() => {
    if (!isTakenAway()) void setPhotosInHand([]);
    onLeave?.(clientAttachments);
  });
  const side = Math.floor(Math.min(250, (width - 4 * baseUnit) / 2));

  function remove(localId: string) {
    const rest = clientAttachments.filter((record) => record.localId !== localId);
    setClientAttachments(rest);
    if (rest.length === 0 && !allowToTakeExtraPhotos) onDone(rest);
  }

  async function takeMore() {
    const { attachments } = await selectFromCamera({ imageIndexOffset: clientAttachments.length });
    setClientAttachments((old) => [...old, ...attachments]);
  }

  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <View style={styles.header}>
        <ThemedText role="heading" color="textDefault" size="Normal" textAlign="center">
          {t("attachments::actions.tapToAnnotate")}
        </ThemedText>
      </View>
      <ScrollView style={styles.screen} contentContainerStyle={styles.grid}>
        {clientAttachments.map(
          ({ localId, localFile }) =>
            localFile &&
            isImageMime(localFile.type) && (
              <View key={localId} style={styles.tile}>
                <Touchable
                  aria-label={localFile.name}
                  style={styles.picture}
                  onPress={() => void editPhoto(localFile.uri)}
                >
                  <ImageWithLoader
                    source={{ uri: localFile.uri }}
                    resizeMode="cover"
                    style={{ width: side, height: side }}
                  />
                </Touchable>
                <RemoveButton name={localFile.name} onPress={() => remove(localId)} />
              </View>
            ),
        )}
        {allowToTakeExtraPhotos && (
          <View style={[styles.tile, { width: side, height: side }]}>
            <AccentActionButton
              isFlex
              isSlim
              isVertical
              text={t("attachments::actions.addAnother")}
              icon={<CameraIcon {...AccentActionButton.cameraIconStyle} fill={Colors.accent} />}
              onPress={() => void submit(takeMore)}
            />
          </View>
        )}
      </ScrollView>
      <BottomButtonBar
        rightButton={
          <Button
            text={t("actions.done")}
            disabled={isTakingMore}
            onPress={() => onDone(clientAttachments)}
          />
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.backgroundDefault },
  header: {
    paddingVertical: 2 * baseUnit,
    paddingHorizontal: 4 * baseUnit,
    borderBottomWidth: borderWidth,
    borderBottomColor: Colors.borderSubtle,
  },
  grid: { flexDirection: "row", flexWrap: "wrap", padding: baseUnit },
  tile: { margin: 0.5 * baseUnit },
  picture: { borderRadius, overflow: "hidden", backgroundColor: Colors.backgroundShadeLegacy },
});
