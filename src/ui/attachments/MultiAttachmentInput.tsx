import { type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";
import type { AttachmentsUpdate, ClientAttachment } from "#/data/upload/ClientAttachment";
import { baseUnit } from "#/theme/Dimensions";
import { isPicture } from "#/ui/attachments/clientAttachments";
import { FileAttachmentUploadRow } from "#/ui/attachments/FileAttachmentUploadRow";
import { offerToSelectFileWithAnnotation } from "#/ui/attachments/picking/offerAnnotation";
import { offerToSelectFile } from "#/ui/attachments/picking/offerToSelectFile";
import { useActionSheet } from "#/ui/sheets/ActionSheetProvider";

interface Props {
  clientAttachments: ClientAttachment[];
  onUpdateAttachments: (update: AttachmentsUpdate) => void;
  /** The button that starts picking. */
  children: (pick: { onStartPicking: () => void }) => ReactNode;
  /** For owners that list the files themselves. */
  onlyShowChildren?: boolean;
  disableAnnotation?: boolean;
  onAnnotationStart?: () => void;
  onAnnotationDismiss?: () => void;
  /** For forms without an image section: pictures are listed and uploaded here, like any file. */
  includesPictures?: boolean;
}

const sources = { includeCameraRoll: true, includeFiles: true };

/**
 * The files of a form. Pictures are shown and uploaded in the form's image section. If they were picked here, they are
 * listed here too, with a hint that says where they are.
 */
export function MultiAttachmentInput({
  clientAttachments,
  onUpdateAttachments,
  children,
  onlyShowChildren = false,
  disableAnnotation = false,
  onAnnotationStart,
  onAnnotationDismiss,
  includesPictures = false,
}: Props) {
  const { showActionSheetWithOptions } = useActionSheet();
  const [picturesPickedHere, setPicturesPickedHere] = useState<readonly string[]>([]);

  function add(added: ClientAttachment[]) {
    if (added.length === 0) return;
    const ids = added.filter(isPicture).map(({ localId }) => localId);
    setPicturesPickedHere((old) => [...old, ...ids]);
    onUpdateAttachments((list) => [...list, ...added]);
  }

  async function pick() {
    if (disableAnnotation) {
      const result = await offerToSelectFile(showActionSheetWithOptions, sources);
      add(result?.attachments ?? []);
      return;
    }
    await offerToSelectFileWithAnnotation(showActionSheetWithOptions, {
      ...sources,
      onAnnotationStart,
      onAnnotationDismiss,
      onUpdate: add,
    });
  }

  const isPickedHere = ({ localId }: ClientAttachment) => picturesPickedHere.includes(localId);
  const rows = onlyShowChildren
    ? []
    : clientAttachments.filter((record) => includesPictures || isPickedHere(record) || !isPicture(record));
  return (
    <>
      {children({ onStartPicking: () => void pick() })}
      {rows.length > 0 && (
        <View style={styles.rows}>
          {rows.map((clientAttachment) => (
            <FileAttachmentUploadRow
              key={clientAttachment.localId}
              clientAttachment={clientAttachment}
              skipUpload={!includesPictures && isPickedHere(clientAttachment)}
              onUpdateAttachments={onUpdateAttachments}
            />
          ))}
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  rows: { gap: baseUnit, paddingHorizontal: 2 * baseUnit, paddingBottom: 2 * baseUnit },
});
