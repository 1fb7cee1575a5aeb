import { beforeAll, beforeEach, expect, test, vi } from "vitest";
import { setHearsOfChanges } from "#/data/graphql/late/missedChanges";
import { IOrganizationFlagState, IUserMessageParentType } from "#/data/schema.generated";
import { updateContextCache } from "#/data/store/contextCache";
import { changeOfflineModeState } from "#/data/store/offlineSettings";
import { upsertPendingMessage } from "#/data/store/pendingMessages";
import { store } from "#/data/store/store";
import type { ClientAttachment } from "#/data/upload/ClientAttachment";
import { getUserMessageFormId } from "#/messaging/shared/messageFormIds";
import { removeMessage, resendMessage, startOutbox } from "#/messaging/shared/outbox";
import { ask, getSent, organizationId, service, setUpDevice, userId } from "#/offline/deviceForTests";
import { personalWork } from "#/offline/shared/personalWork";

const showAlert = vi.hoisted(() => vi.fn<typeof import("#/platform/controls/showAlert").showAlert>());
vi.mock("#/platform/controls/showAlert", () => ({ showAlert, dismissAlerts() {} }));
const Clipboard = vi.hoisted(() => ({ setString: vi.fn<(text: string) => void>() }));
vi.mock("#/platform/device/clipboard", () => ({ Clipboard }));
vi.mock("#/platform/files/offlineFolder", () => import("#/offline/offlineFolderForTests"));
vi.mock("#/platform/files/fileContent", () => ({
  getFileContent: async (uri: string) => uri,
  hasFileContent: async () => true,
}));
setUpDevice();
beforeAll(startOutbox);

let workOrderId: number;
let thread: { organizationId: number; parentId: string };

beforeEach(async () => {
  const input = { workOrder: { title: "Pump", assigneeIds: [userId] } };
  const { createWorkOrder } = await ask(
    "mutation($input: CreateWorkOrderInput!) { createWorkOrder(input: $input) { workOrder { id } } }",
    { input },
  );
  workOrderId = createWorkOrder.workOrder.id;
  const parentId = getUserMessageFormId(workOrderId, IUserMessageParentType.WorkOrder);
  thread = { organizationId, parentId };
});

/** After it, a request without an answer has failed. In milliseconds. */
const MINUTE = 60_000;

const write = (content: string, clientAttachment?: ClientAttachment) =>
  store.dispatch(
    upsertPendingMessage({
      ...thread,
      message: { localId: content, content, clientAttachment, createdAt: "", status: "PRISTINE" },
    }),
  );

function writePhoto() {
  const localFile = { uri: "file:///photo.jpg", name: "photo.jpg", type: "image/jpeg" };
  write("Photo", { localId: "photo", localFile, status: "PRISTINE", attachment: null });
}

function writePhotoAndText() {
  writePhoto();
  write("Text");
}

const getQueue = () =>
  store
    .getState()
    .pendingMessagesV2[organizationId]?.[thread.parentId]?.map(({ localId, status }) => [localId, status]);

async function getArrived() {
  const { workOrder } = await ask(
    `query($id: Int!) { workOrder(id: $id) {
      comments { thread { data { ... on UserTextMessage { clientId deletedAt } } } }
    } }`,
    { id: workOrderId },
  );
  const comments: { clientId?: string; deletedAt?: string }[] = workOrder.comments.thread.data;
  return comments.flatMap(({ clientId, deletedAt }) => (clientId && !deletedAt ? clientId : []));
}

function goOffline() {
  const offlineMode = { __typename: "OrganizationFlag", state: IOrganizationFlagState.Show };
  store.dispatch(updateContextCache({ flags: { organizationId, value: Object({ offlineMode }) } }));
  store.dispatch(changeOfflineModeState(true));
}

test("what was written offline is sent in its order when offline mode ends, though no thread is open", async () => {
  goOffline();
  write("First");
  write("Second");
  store.dispatch(changeOfflineModeState(false));
  await vi.waitFor(async () => expect(await getArrived()).toEqual(["First", "Second"]));
  expect(getSent("CreateUserMessage")).toHaveLength(2);
  await vi.waitFor(() => expect(getQueue()).toBeUndefined());
});

test("a sign-out in offline mode sends nothing that waits", async () => {
  goOffline();
  write("Later");
  const seen: unknown[] = [];
  const stopWatching = store.subscribe(() => seen.push(getQueue()));
  await personalWork.close({ isKept: true });
  stopWatching();
  expect(seen).toEqual([undefined]);
});

test("what is refused waits for the person; what got no answer is sent again before the next message, or when the connection is back", async () => {
  service.control.fail("CreateUserMessage", { how: "refuse", message: "Not today." }, 2);
  write("Refused");
  write("Refused, too");
  await vi.waitFor(() => expect(showAlert).toHaveBeenCalled());
  expect(showAlert).toHaveBeenCalledOnce();
  const [, told, [copy] = []] = showAlert.mock.calls[0] ?? [];
  expect(told).toBe("“Refused”\n“Refused, too”\nNot today.");
  copy?.onPress?.();
  expect(Clipboard.setString).toHaveBeenCalledWith("Refused\nRefused, too");
  removeMessage(thread, "Refused, too");
  const writeInVain = async (words: string) => {
    service.control.fail("CreateUserMessage", { how: "cut" });
    write(words);
    await vi.waitFor(() => expect(getQueue()?.at(-1)).toEqual([words, "ERRORED"]));
  };
  await writeInVain("Close the valve");
  write("Now the pump");
  await vi.waitFor(async () => expect(await getArrived()).toEqual(["Close the valve", "Now the pump"]));
  service.control.fail("CreateUserMessage", { how: "cut" });
  write("Wait");
  write("Go");
  await vi.waitFor(async () => expect((await getArrived()).slice(2)).toEqual(["Wait", "Go"]));

  await writeInVain("Done");
  setHearsOfChanges(true);
  await vi.waitFor(async () => expect(await getArrived()).toContain("Done"));
  await vi.waitFor(() => expect(getQueue()).toEqual([["Refused", "ERRORED"]]));
});

test("a photo whose upload breaks is sent again by itself, one that is refused only when the person asks", async () => {
  const comeBack = async (words: string) => {
    setHearsOfChanges(true);
    write(words);
    await vi.waitFor(() => expect(getQueue() ?? []).not.toContainEqual([words, expect.anything()]));
  };
  service.control.fail("upload", { how: "status", status: 413 });
  writePhoto();
  await vi.waitFor(() => expect(getQueue()).toEqual([["Photo", "ERRORED"]]));
  await comeBack("Refused");
  expect(getQueue()).toEqual([["Photo", "ERRORED"]]);

  service.control.fail("upload", { how: "status", status: 503 });
  resendMessage(thread, "Photo");
  // From a sheet that was opened before.
  resendMessage(thread, "Photo");
  await vi.waitFor(() => expect(getQueue()).toEqual([["Photo", "ERRORED"]]));
  await comeBack("Broken");
  expect(getQueue()).toBeUndefined();
});

test("a refusal is told though the next message hangs", async () => {
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"], shouldAdvanceTime: true });
  showAlert.mockClear();
  service.control.fail("CreateUserMessage", { how: "refuse" });
  service.control.fail("CreateUserMessage", { how: "hang" });
  write("Refused");
  write("Hanging");
  await vi.waitFor(() =>
    vi.advanceTimersByTimeAsync(1000).then(() => expect(showAlert).toHaveBeenCalledOnce()),
  );
  expect(getQueue()).toContainEqual(["Hanging", "SENDING"]);
  vi.useRealTimers();
  service.control.release();
});

test("a message whose request dies with the old connection is sent once more on the new one", async () => {
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"], shouldAdvanceTime: true });
  service.control.fail("CreateUserMessage", { how: "hang" }, 2);
  write("Handover");
  await vi.waitFor(() => expect(getSent("CreateUserMessage")).toHaveLength(1));
  setHearsOfChanges(true);
  await vi.advanceTimersByTimeAsync(MINUTE);
  await vi.waitFor(() => expect(getSent("CreateUserMessage")).toHaveLength(2));
  await vi.advanceTimersByTimeAsync(MINUTE);
  await vi.waitFor(() => expect(getQueue()).toEqual([["Handover", "ERRORED"]]));
  vi.useRealTimers();
  service.control.release();
});

test("a text follows the photo before it, unless that photo's upload hangs", async () => {
  writePhotoAndText();
  await vi.waitFor(() => expect(getQueue()).toBeUndefined());
  expect(getSent("CreateUserMessage")).toMatchObject([
    { input: { message: { clientId: "Photo" } } },
    { input: { message: { clientId: "Text" } } },
  ]);

  service.control.fail("upload", { how: "hang" });
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"], shouldAdvanceTime: true });
  writePhotoAndText();
  await vi.waitFor(() =>
    vi.advanceTimersByTimeAsync(1000).then(() => expect(getQueue()).toEqual([["Photo", "UPLOADING"]])),
  );
  vi.useRealTimers();
  service.control.release();
  await vi.waitFor(() => expect(getQueue()).toBeUndefined());
});

test("a message that is removed on its way, or after its answer was lost, is deleted where it arrives", async () => {
  service.control.fail("CreateUserMessage", { how: "hang" });
  write("A mistake");
  await vi.waitFor(() => expect(getSent("CreateUserMessage")).toHaveLength(1));
  removeMessage(thread, "A mistake");
  service.control.release();
  await vi.waitFor(() => expect(getSent("ArchiveUserMessage")).toHaveLength(1));
  expect(await getArrived()).toEqual([]);

  const send = fetch;
  const line = vi.spyOn(globalThis, "fetch").mockImplementation(async (url, request) => {
    if (String(request?.body).includes("CreateUserMessage")) await send(url, request);
    throw new TypeError("Failed to fetch");
  });
  write("Another");
  await vi.waitFor(() => expect(getQueue()).toEqual([["Another", "ERRORED"]]));
  removeMessage(thread, "Another");
  const asked = expect.objectContaining({ body: expect.stringContaining("WorkOrderComments") });
  await vi.waitFor(() => expect(line).toHaveBeenCalledWith(expect.anything(), asked));
  line.mockRestore();
  expect(await getArrived()).toEqual(["Another"]);
  // The connection is back before the person ends the offline mode.
  goOffline();
  setHearsOfChanges(true);
  store.dispatch(changeOfflineModeState(false));
  await vi.waitFor(async () => expect(await getArrived()).toEqual([]));
});
