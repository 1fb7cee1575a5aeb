import { resizePicture } from "#/config/imageUrls";
import type { IAttachmentFragment } from "#/data/fragments/AttachmentFragment.generated";
import type { CachedComments, CachedWorkOrder } from "#/offline/files/cachedFiles";
import { toFileName } from "#/offline/files/paths";

const PICTURE_SIZE = 512;

export interface Download {
  /** Absent where a copy from the device names only its own file, which may still be missing. */
  url?: string;
  /** Fetch it even if the file exists: people change their portraits. */
  isForced?: boolean;
}

/** Gives copies whose pictures point to files in the folder, and the downloads for these files, by path. */
export function localizePictures(
  folder: string,
  workOrder: CachedWorkOrder,
  comments?: CachedComments | null,
) {
  const downloads = new Map<string, Download>();

  function add(name: string, url: string, isForced = false): string {
    const isLocal = url.startsWith(`${folder}/`);
    const path = isLocal ? url : `${folder}/${name}`;
    // An address may also name a file of the device: only web addresses are fetched.
    downloads.set(path, /^https?:/.test(url) ? { url, isForced } : { ...downloads.get(path) });
    return path;
  }

  function localize<Attachment extends IAttachmentFragment>(attachment: Attachment): Attachment {
    const image: IAttachmentFragment = attachment;
    if (image.__typename !== "ImageAttachment") return attachment;
    const url = image.resizableUrl ? resizePicture(image.resizableUrl, PICTURE_SIZE, 1) : image.originalUrl;
    if (!url) return attachment;
    const path = add(`image_${image.id}_${toFileName(image.fileName ?? "")}`, url);
    return { ...attachment, resizableUrl: path, originalUrl: path };
  }

  function localizeAssignee<User extends { id: number; img?: string | null }>(user: User): User {
    if (!user.img) return user;
    const extension = /\.(\w{1,5})(?:$|\?.)/.exec(user.img)?.[1] ?? "img";
    return { ...user, img: add(`assignee_${user.id}.${extension}`, user.img, true) };
  }

  const { thumbnail, form } = workOrder;
  const attachments = workOrder.attachments?.map(localize);
  const copy = attachments?.find(
    ({ id, __typename }) => id === thumbnail?.id && __typename === "ImageAttachment",
  );
  const thread = comments?.comments?.thread;
  return {
    workOrder: {
      ...workOrder,
      attachments,
      thumbnail: copy ? { ...thumbnail, ...copy } : thumbnail,
      form: form && {
        ...form,
        rows: form.rows?.map((row) => ({
          ...row,
          attachment: row.attachment && localize(row.attachment),
          valueAttachments: row.valueAttachments?.map(localize) ?? [],
        })),
      },
      assignees: workOrder.assignees?.map(localizeAssignee),
      teams: workOrder.teams?.map((team) => ({ ...team, img: null })),
    },
    comments: thread && {
      ...comments,
      comments: {
        ...comments.comments,
        thread: {
          hasMore: false,
          cursor: "",
          data: thread.data.map((message) =>
            "attachment" in message && message.attachment
              ? { ...message, attachment: localize(message.attachment) }
              : message,
          ),
        },
      },
    },
    downloads,
  };
}
