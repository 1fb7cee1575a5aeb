import { updateRequiredMessage } from "#/layouts/routing/updateRequiredMessage";
import { FileRow } from "#/ui/attachments/FileRow";
import { ThemedText } from "#/ui/text/ThemedText";

/** An attachment of a kind that this version of the app doesn't know yet. */
export const UnsupportedAttachmentRow = () => (
  <FileRow badge="—">
    <ThemedText color="textDefault" size="Small">
      {updateRequiredMessage("attachment")}
    </ThemedText>
  </FileRow>
);
