import type { ScreenProps } from "#/layouts/screens";
import { FormScrollView } from "#/ui/containers/FormScrollView";
import { FileAttachmentList } from "#/ui/details/FileAttachmentList";

type Props = ScreenProps["screens.details.fileattachments"];

export const DetailsFileAttachmentsScreen = ({ attachments }: Props) => (
  <FormScrollView>
    <FileAttachmentList attachments={attachments} />
  </FormScrollView>
);
