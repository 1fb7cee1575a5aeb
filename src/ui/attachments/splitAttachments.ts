import type { IAttachmentFragment } from "#/data/fragments/AttachmentFragment.generated";

export function splitAttachments(attachments: readonly (IAttachmentFragment | null)[] | null | undefined) {
  const all = (attachments ?? []).filter((file) => file !== null);
  return {
    images: all.flatMap((file) => (file.__typename === "ImageAttachment" ? file : [])),
    files: all.filter((file) => file.__typename !== "ImageAttachment"),
  };
}
