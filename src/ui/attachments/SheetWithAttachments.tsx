import { type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";
import type { AttachmentsUpdate, ClientAttachment } from "#/data/upload/ClientAttachment";
import { useTranslation } from "#/i18n/i18n";
import { isAndroid } from "#/platform/device/device";
import { baseUnit } from "#/theme/Dimensions";
import { AccentActionButton } from "#/ui/attachments/AccentActionButton";
import { FileAttachmentUploadRow } from "#/ui/attachments/FileAttachmentUploadRow";
import { MultiAttachmentInput } from "#/ui/attachments/MultiAttachmentInput";
import { Veil } from "#/ui/containers/ScreenLock";
import { useSubmission } from "#/ui/hooks/useSubmission";
import { ScrollingSheet } from "#/ui/sheets/ScrollingSheet";
import { SheetHeader } from "#/ui/sheets/SheetHeader";

interface Props {
  show: boolean;
  title: string;
  doneText?: string;
  /** Whether the fields can be sent. The sheet itself waits for uploads and for the answer. */
  canSubmit: boolean;
  clientAttachments: ClientAttachment[];
  /** Hides the files, which go on uploading. */
  hideAttachments?: boolean;
  onUpdateAttachments: (update: AttachmentsUpdate) => void;
  /** Resolves to whether it succeeded. Only then does the sheet close. */
  onSubmit: () => Promise<boolean>;
  /** Called when "Cancel" has closed the sheet, but not when it was dragged down. */
  onCancelled?: () => void;
  onClose: () => void;
  children: ReactNode;
}

/** A small form in a sheet, with files and pictures below its fields. */
export function SheetWithAttachments({
  show,
  title,
  doneText,
  canSubmit,
  clientAttachments,
  hideAttachments = false,
  onUpdateAttachments,
  onSubmit,
  onCancelled,
  onClose,
  children,
}: Props) {
  const { t } = useTranslation();
  const submission = useSubmission({ attachments: clientAttachments });
  // The sheet would lie over the annotator, so it is closed while that is open.
  const [isAnnotating, setAnnotating] = useState(false);

  return (
    <ScrollingSheet
      show={show && !isAnnotating}
      closeButton={null}
      followsEnd={clientAttachments.length > 0}
      onClose={isAnnotating ? undefined : onClose}
      renderHeader={({ onCloseSheet }) => (
        <SheetHeader
          title={title}
          doneText={doneText}
          disabled={!canSubmit || !submission.canSubmit}
          isLoading={submission.submitting}
          style={styles.header}
          onCancel={() => void onCloseSheet().then(onCancelled)}
          onDone={() => void submission.submit(async () => (await onSubmit()) && onCloseSheet())}
        />
      )}
    >
      {() => (
        <View style={styles.body}>
          {children}
          <View style={[styles.files, hideAttachments && styles.hidden]}>
            {clientAttachments.map((clientAttachment) => (
              <FileAttachmentUploadRow
                key={clientAttachment.localId}
                clientAttachment={clientAttachment}
                onUpdateAttachments={onUpdateAttachments}
              />
            ))}
            <MultiAttachmentInput
              onlyShowChildren
              clientAttachments={clientAttachments}
              disableAnnotation={!isAndroid}
              onUpdateAttachments={onUpdateAttachments}
              onAnnotationStart={() => setAnnotating(true)}
              onAnnotationDismiss={() => setAnnotating(false)}
            >
              {({ onStartPicking }) => (
                <View style={styles.attach}>
                  <AccentActionButton
                    isFlex={false}
                    text={t("attachments::actions.attachFilesOrPictures")}
                    onPress={onStartPicking}
                  />
                </View>
              )}
            </MultiAttachmentInput>
          </View>
          {submission.submitting && <Veil />}
        </View>
      )}
    </ScrollingSheet>
  );
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: 2 * baseUnit },
  body: { gap: baseUnit, padding: 2 * baseUnit },
  files: { gap: 10 },
  attach: { marginTop: baseUnit },
  hidden: { display: "none" },
});
