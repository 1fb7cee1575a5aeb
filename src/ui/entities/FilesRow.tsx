import { use } from "react";
import type { IAttachmentFragment } from "#/data/fragments/AttachmentFragment.generated";
import { useTranslation } from "#/i18n/i18n";
import { getDetailsFileAttachmentList } from "#/layouts/details";
import type { ComponentLayout } from "#/platform/navigation/types";
import { splitAttachments } from "#/ui/attachments/splitAttachments";
import { Spacer } from "#/ui/containers/Spacer";
import { EntityPickSectionRow } from "#/ui/rows/EntityPickSectionRow";
import { RowLineContext } from "#/ui/rows/Rows";

interface Props {
  attachments?: readonly (IAttachmentFragment | null)[] | null;
  onOpen: (layout: ComponentLayout) => void;
}

/** The attachments of an entity that aren't pictures; with a gap above, unless the row lies among others. */
export function FilesRow({ attachments, onOpen }: Props) {
  const { t } = useTranslation();
  const isAmongRows = use(RowLineContext);
  const { files } = splitAttachments(attachments);
  if (files.length === 0) return null;
  return (
    <>
      {!isAmongRows && <Spacer.BackgroundShade />}
      <EntityPickSectionRow
        label={t("attachments::files")}
        entities={files.map(({ fileName }) => fileName ?? "")}
        onPress={() => onOpen(getDetailsFileAttachmentList({ attachments: files }))}
      />
    </>
  );
}
