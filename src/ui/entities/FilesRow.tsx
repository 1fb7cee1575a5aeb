import type { IAttachmentFragment } from "#/data/fragments/AttachmentFragment.generated";
import { useTranslation } from "#/i18n/i18n";
import { getDetailsFileAttachmentList } from "#/layouts/details";
import type { ComponentLayout } from "#/platform/navigation/types";
import { Spacer } from "#/ui/containers/Spacer";
import { EntityPickSectionRow } from "#/ui/rows/EntityPickSectionRow";

interface Props {
  attachments?: readonly (IAttachmentFragment | null)[] | null;
  onOpen: (layout: ComponentLayout) => void;
}

/** The attachments of an entity that aren't pictures, with the gap above them. */
export function FilesRow({ attachments, onOpen }: Props) {
  const { t } = useTranslation();
  const files = (attachments ?? []).flatMap((file) => (file?.__typename === "FileAttachment" ? file : []));
  if (files.length === 0) return null;
  return (
    <>
      <Spacer.BackgroundShade />
      <EntityPickSectionRow
        label={t("attachments::files")}
        entities={files.map(({ fileName }) => fileName)}
        onPress={() => onOpen(getDetailsFileAttachmentList({ attachments: files }))}
      />
    </>
  );
}
