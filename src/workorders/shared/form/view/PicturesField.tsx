/*
 * Shows the pictures of the form, with the choice of the main one and an error text below. Changes
 * to the files go out through one callback and the choice of the main picture through another, and
 * the new state comes back as props.
 */
import type { AttachmentsUpdate, ClientAttachment } from "#/data/upload/ClientAttachment";
import type { AttachmentFields } from "#/ui/attachments/attachmentsOfForm";
import { MultiImageAttachmentInput } from "#/ui/attachments/MultiImageAttachmentInput";
import { PaddedContainer } from "#/ui/containers/PaddedContainer";
import { FieldInfoText } from "#/ui/inputs/FieldInfoText";

interface Props {
  clientAttachments: ClientAttachment[];
  /**
   * Refers to one of clientAttachments by its local id.
   */
  thumbnailLocalId?: string | null;
  errorText?: string;
  onAttachmentsChange: (update: AttachmentsUpdate) => void;
  /**
   * Receives the new main picture along with the current list, even though no file in that list
   * has changed.
   */
  onChange: (changes: AttachmentFields) => void;
}

/** Whoever picks another main picture changes the list of files too: an edit can't send the one without the other. */
export const PicturesField = ({
  clientAttachments,
  thumbnailLocalId,
  errorText,
  onAttachmentsChange,
  onChange,
}: Props) => (
  <>
    <MultiImageAttachmentInput
      clientAttachments={clientAttachments}
      thumbnailId={thumbnailLocalId}
      onUpdateAttachments={onAttachmentsChange}
      onUpdateThumbnail={(localId) => onChange({ thumbnailLocalId: localId, clientAttachments })}
    />
    <PaddedContainer>
      <FieldInfoText errorText={errorText} />
    </PaddedContainer>
  </>
);
