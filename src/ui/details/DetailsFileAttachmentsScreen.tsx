import type { ScreenProps } from "#/layouts/screens";
import { FileAttachmentList } from "#/ui/details/FileAttachmentList";
import { FormScrollView } from "#/ui/containers/FormScrollView";

type Props = ScreenProps["screens.details.fileattachments"];

export const DetailsFileAttachmentsScreen = ({ attachments }: Props) => (
  <FormScrollView>
    <FileAttachmentList attachments={attachments} />
  </FormScrollView>
);
