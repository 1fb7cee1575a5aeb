import { act } from "react";
import { createRoot } from "react-dom/client";
import { beforeEach, expect, test, vi } from "vitest";
import type { AttachmentsUpdate, ClientAttachment } from "#/data/upload/ClientAttachment";
import type { UploadHandle } from "#/data/upload/uploader";
import type { UploadResult } from "#/data/upload/UploadResult";
import { getUuid } from "#/platform/runtime/getUuid";
import {
  type AttachmentFields,
  getThumbnailLocalIdAndClientAttachmentsForFormChange,
} from "#/ui/attachments/attachmentsOfForm";
import { type FileUpload, useFileUpload } from "#/ui/attachments/uploading/useFileUpload";

vi.stubGlobal("IS_REACT_ACT_ENVIRONMENT", true);

interface Request {
  progress: (percentage: number) => void;
  sign: (handle: UploadHandle) => void;
  refuse: (error: Error) => void;
}
const requests: Request[] = [];
vi.mock("#/data/upload/uploader", () => ({
  getUploader: () => (_file: unknown, progress: Request["progress"]) =>
    new Promise((sign, refuse) => requests.push({ progress, sign, refuse })),
}));

const localFile = { uri: "blob:1", name: "pump.jpg", type: "image/jpeg", width: 40, height: 30 };
let picked: ClientAttachment;
const stored: UploadResult = {
  fileId: "key",
  fileName: "pump.jpg",
  mimeType: "image/jpeg",
  originalUrl: "/key",
};

/** A form whose draft lies in a store, and its one tile. */
function openForm(record: ClientAttachment) {
  const form: { draft?: Partial<AttachmentFields>; upload?: FileUpload } = {
    draft: { clientAttachments: [record] },
  };
  const root = createRoot(document.createElement("div"));
  const render = () => {
    const [shown] = form.draft?.clientAttachments ?? [];
    root.render(shown && <Tile clientAttachment={shown} />);
  };
  const update = (change: AttachmentsUpdate) => {
    const changes = getThumbnailLocalIdAndClientAttachmentsForFormChange(form.draft, {}, change);
    if (Object.keys(changes).length > 0) form.draft = { ...form.draft, ...changes };
    render();
  };
  function Tile({ clientAttachment }: { clientAttachment: ClientAttachment }) {
    form.upload = useFileUpload({ clientAttachment, onUpdateAttachments: update });
    return null;
  }
  act(render);
  return { form, root, getRecord: () => form.draft?.clientAttachments?.[0] };
}

function answer(request: Request | undefined, result: UploadResult) {
  const cancelRequest = vi.fn<() => void>();
  request?.sign({ cancelRequest, response: Promise.resolve(result) });
  return cancelRequest;
}

beforeEach(() => {
  requests.length = 0;
  picked = { localId: getUuid(), localFile, status: "PRISTINE", attachment: null };
});

test("uploads a picked picture, which then becomes the picture of its entity", async () => {
  const { form, getRecord } = openForm(picked);
  expect(getRecord()?.status).toBe("UPLOADING");
  act(() => requests[0]?.progress(40));
  expect(form.upload?.progress).toBe(40);
  expect(form.draft?.thumbnailLocalId).toBeNull();

  await act(async () => answer(requests[0], stored));
  expect(getRecord()).toMatchObject({ status: "UPLOADED", localId: picked.localId, localFile: null });
  expect(getRecord()?.attachment).toMatchObject({ fileId: "key", width: 40, height: 30 });
  expect(getRecord()?.attachment?.resizableUrl).toMatch(/\/key$/);
  expect(form.draft?.thumbnailLocalId).toBe(picked.localId);

  act(() => form.upload?.onCancelUpload());
  expect(form.draft).toEqual({ clientAttachments: [], thumbnailLocalId: null });
});

test("a failed upload can be tried again", async () => {
  const { form, getRecord } = openForm(picked);
  await act(async () => requests[0]?.refuse(new Error("Network request failed")));
  expect(getRecord()).toMatchObject({ status: "CANCELLED", localFile, isUnanswered: true });
  act(() => form.upload?.onRetryUpload());
  expect(getRecord()?.status).toBe("UPLOADING");
  expect(requests).toHaveLength(2);
});

test("the answer of a stopped upload doesn't count for the next one", async () => {
  const { form, getRecord } = openForm(picked);
  act(() => form.upload?.onCancelUpload());
  expect(getRecord()).toMatchObject({ status: "CANCELLED", isUnanswered: false });
  act(() => form.upload?.onRetryUpload());

  const cancelRequest = await act(async () => answer(requests[0], { ...stored, fileId: "old" }));
  expect(cancelRequest).toHaveBeenCalled();
  expect(getRecord()?.status).toBe("UPLOADING");
  await act(async () => answer(requests[1], stored));
  expect(getRecord()?.attachment?.fileId).toBe("key");
});

test("an upload that ends after its screen has closed is kept in the draft, unless that was discarded", async () => {
  const kept = openForm(picked);
  const discarded = openForm({ ...picked, localId: getUuid() });
  act(() => kept.root.unmount());
  act(() => discarded.root.unmount());
  discarded.form.draft = undefined;
  await act(async () => requests.forEach((request) => answer(request, stored)));
  expect(kept.getRecord()?.status).toBe("UPLOADED");
  expect(discarded.form.draft).toBeUndefined();
});

test("an upload that a restart of the app has interrupted begins again", () => {
  openForm({ ...picked, status: "UPLOADING" });
  expect(requests).toHaveLength(1);
});
