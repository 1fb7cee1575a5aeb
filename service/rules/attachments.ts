import type { IAttachmentInput } from "#/data/schema.generated";
import type { Context } from "../Context";
import { refuse } from "../graphql/mutation";
import { imageSize } from "../files/imageSize";

/** Files that were attached before are named by their attachment's id. */
const KNOWN = /^file-(\d+)$/;

/** The attachment's id, of a file just uploaded or of one that is there already. */
export function attach(context: Context, input: IAttachmentInput): number {
  const { db, organizationId, world } = context;
  const fileId = input.fileId ?? "";
  const known = db.attachments.get(Number(KNOWN.exec(fileId)?.[1] ?? 0));
  if (known && known.organizationId === organizationId) return known.id;
  const file = world.files.get(fileId);
  if (!file?.content || organizationId === null) refuse("The file was not uploaded.", "attachments", fileId);
  const { id } = db.attachments.write({
    id: db.nextId(),
    organizationId,
    fileId,
    fileName: input.fileName ?? file.fileName,
    mimeType: input.mimeType ?? file.mimeType,
    originalUrl: `/api/files/${fileId}`,
    ...imageSize(file.content),
  });
  return id;
}

export const attachAll = (
  context: Context,
  inputs: readonly IAttachmentInput[] | null | undefined,
): number[] => (inputs ?? []).map((input) => attach(context, input));

interface Pictured {
  thumbnail?: IAttachmentInput | null;
  thumbnailId?: number | null;
  attachments?: readonly IAttachmentInput[] | null;
}

/** The picture and the files of what is created or edited; what the input doesn't name stays. */
export function filesOf(
  context: Context,
  input: Pictured,
): { thumbnailId?: number | null; attachmentIds?: number[] } {
  const { thumbnail, thumbnailId, attachments } = input;
  const isKnown = (id: number) => context.db.attachments.get(id)?.organizationId === context.organizationId;
  if (thumbnailId != null && !isKnown(thumbnailId)) refuse("There is no such picture.", "thumbnailId");
  return {
    ...(thumbnail !== undefined && { thumbnailId: thumbnail && attach(context, thumbnail) }),
    ...(thumbnailId != null && { thumbnailId }),
    ...(attachments !== undefined && { attachmentIds: attachAll(context, attachments) }),
  };
}

/** The picture is sent apart from the other files, but listed among them: forms look for it there. */
export const listAttachments = (
  { thumbnailId, attachmentIds }: { thumbnailId: number | null; attachmentIds: readonly number[] },
  _: unknown,
  { db }: Context,
) => db.attachments.many([...new Set([...(thumbnailId ? [thumbnailId] : []), ...attachmentIds])]);
