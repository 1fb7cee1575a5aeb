import { updateRequiredMessage } from "#/layouts/routing/updateRequiredMessage";
import { FileRow } from "#/ui/attachments/FileRow";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  /** The only row in its place. */
  isSingular?: boolean;
}

/** An attachment of a kind that this version of the app doesn't know yet. */
export const UnsupportedAttachmentRow = ({ isSingular = false }: Props) => (
  <FileRow badge="—" isLast={isSingular}>
    <ThemedText color="textDefault" size="Small">
      {updateRequiredMessage("attachment")}
    </ThemedText>
  </FileRow>
);
