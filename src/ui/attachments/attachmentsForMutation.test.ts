import { expect, test } from "vitest";
import {
  getThumbnailAndAttachmentsForCreate,
  getThumbnailAndAttachmentsForCreateWithExistingIds,
  getThumbnailAndAttachmentsForEdit,
} from "#/ui/attachments/attachmentsForMutation";
import {
  formatUploadResultToClientResult,
  transformFileListToClientAttachments,
  transformServerAttachmentToClientAttachment,
} from "#/ui/attachments/clientAttachments";

const input = { fileName: "pump.jpg", mimeType: "image/jpeg", originalUrl: "/pump.jpg" };
const held = transformServerAttachmentToClientAttachment({ __typename: "ImageAttachment", id: 42, ...input });
const uploaded = formatUploadResultToClientResult({ fileId: "key", ...input });
const waiting = transformFileListToClientAttachments([{ uri: "blob:1", name: "a.txt" }]);
const clientAttachments = [held, ...waiting, uploaded];
const heldInput = { fileId: "file-42", ...input };
const newInput = { fileId: "key", ...input };

test("only uploaded files are sent, and the thumbnail is sent separately", () => {
  expect(getThumbnailAndAttachmentsForCreate({ clientAttachments, thumbnailLocalId: "key" })).toEqual({
    thumbnail: newInput,
    attachments: [heldInput],
  });
  expect(getThumbnailAndAttachmentsForCreate({ clientAttachments, thumbnailLocalId: "file-42" })).toEqual({
    thumbnailId: 42,
    thumbnail: heldInput,
    attachments: [newInput],
  });
  expect(getThumbnailAndAttachmentsForCreateWithExistingIds({ clientAttachments })).toEqual({
    attachmentIds: [42],
    attachments: [newInput],
  });
});

test.each([
  [undefined, undefined, {}],
  [clientAttachments, undefined, { newAttachments: [heldInput, newInput] }],
  [clientAttachments, "key", { newAttachments: [heldInput], newThumbnail: newInput }],
  [[], null, { newAttachments: [], newThumbnail: null }],
  [undefined, "key", { newThumbnail: null }],
])("an edit sends only what was changed: %#", (list, thumbnailLocalId, expected) => {
  expect(getThumbnailAndAttachmentsForEdit(list, thumbnailLocalId)).toEqual(expected);
});
