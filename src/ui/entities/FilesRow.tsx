import type { IAttachmentFragment } from "#/data/fragments/AttachmentFragment.generated";
import { useTranslation } from "#/i18n/i18n";
import { getDetailsFileAttachmentList } from "#/layouts/details";
import type { ComponentLayout } from "#/platform/navigation/types";
import { splitAttachments } from "#/ui/attachments/splitAttachments";
import { Spacer } from "#/ui/containers/Spacer";
import { EntityPickSectionRow } from "#/ui/rows/EntityPickSectionRow";

interface Props {
  attachments?: readonly (IAttachmentFragment | null)[] | null;
  /** Draws a border instead of the gap above. */
  joinsRowAbove?: boolean;
  onOpen: (layout: ComponentLayout) => void;
}

/** The attachments of an entity that aren't pictures, with a gap above. */
export function FilesRow({ attachments, joinsRowAbove = false, onOpen }: Props) {
  const { t } = useTranslation();
  const { files } = splitAttachments(attachments);
  if (files.length === 0) return null;
  return (
    <>
      {!joinsRowAbove && <Spacer.BackgroundShade />}
      <EntityPickSectionRow
        label={t("attachments::files")}
        entities={files.map(({ fileName }) => fileName)}
        showTopBorder={joinsRowAbove}
        onPress={() => onOpen(getDetailsFileAttachmentList({ attachments: files }))}
      />
    </>
  );
}
