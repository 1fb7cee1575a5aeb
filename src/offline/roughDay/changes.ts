import {
  IChecklistOperation,
  IFormRowAttachmentOperation,
  IWorkOrderStatus,
  IWorkOrderTimeType,
} from "#/data/schema.generated";
import type { PendingAttachmentOperation, PendingRowData } from "#/data/store/offlineData";
import type { TimeAttempt } from "#/data/store/workOrderTimeForm";
import type { PendingChange } from "#/offline/pending/mergeChange";
import type { Dice } from "#/offline/roughDay/Dice";
import { CHOICES, type Ledger } from "#/offline/roughDay/Ledger";
import type { App, RoughDevice } from "#/offline/roughDay/RoughDevice";
import type { FillRowChange } from "#/procedures/shared/fillRowProps";
import { getFailedItems } from "#/workorders/details/procedure/rowChanges";
import { WorkOrderDetailsDocument } from "#/workorders/shared/data/details/WorkOrderDetails.generated";
import { FillWorkOrderFormValueDocument } from "#/workorders/shared/data/details/FillWorkOrderFormValue.generated";

interface Scene {
  app: App;
  device: RoughDevice;
  dice: Dice;
  ledger: Ledger;
  /** The number of the step. It makes texts and names unique. */
  number: number;
}

const { Add, Remove } = IFormRowAttachmentOperation;
/** The service takes 4,096 characters. */
const TOO_LONG = "x".repeat(4100);

const wait = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** On the way offline, what has failed online is recorded first. */
async function goOffline({ app, device }: Scene): Promise<void> {
  const { isFull } = device;
  device.isFull = false;
  await app.recordUnsavedAnswers();
  device.isFull = isFull;
}

async function record(scene: Scene, change: PendingChange): Promise<boolean> {
  await goOffline(scene);
  const { app, ledger } = scene;
  return app.recordChange(ledger.place.organizationId, ledger.id, () => change);
}

const fill = (scene: Scene, rowId: number, row: PendingRowData) =>
  record(scene, { procedureData: { [rowId]: { filledAt: new Date().toISOString(), ...row } } });

const changeFiles = (
  { app, ledger }: Scene,
  getOperations: (pending: PendingAttachmentOperation[]) => PendingAttachmentOperation[],
) =>
  app.recordChange(ledger.place.organizationId, ledger.id, (pending) => {
    const operations = getOperations(
      pending.procedureData?.[ledger.rows.file]?.valueAttachmentsOperations ?? [],
    );
    return app.changeRowFiles(pending, { id: ledger.rows.file }, operations);
  });

/** False where nothing is sent: a work order with unsent changes can't be opened online. */
async function fillOnline(
  scene: Scene,
  name: "text" | "checklist",
  changes: readonly FillRowChange[],
): Promise<boolean> {
  const { app, device, dice, ledger } = scene;
  if (await app.readPendingWorkOrder(ledger.place.organizationId, ledger.id)) return false;
  const rowId = ledger.rows[name];
  const delayedValues = app.getDelayedValues(ledger.id);
  const client = await app.getGraphQLClient();
  const variables = { id: ledger.id };
  const { data } = await client
    .query({ query: WorkOrderDetailsDocument, variables, fetchPolicy: "network-only" })
    .catch(() => ({ data: undefined }));
  const row = data?.workOrder?.form?.rows.find(({ id }) => id === rowId);
  if (!row || !data?.workOrder?.canFillProcedure) return false;
  const { save } = app.getRowSaving({ client, delayedValues });
  const { state, unsent } = delayedValues.get(rowId) ?? {};
  const failed = changes[0] && state === "ERRORED" ? getFailedItems(changes[0], unsent) : [];
  // Whoever answers a field that is marked has decided for all that it shows.
  if (unsent?.refusal) ledger.answer(unsent, device.sent.length);
  delayedValues.decide(rowId);
  // The screen may not have heard of any answer.
  const shown = { ...row, value: null, notes: null, filledAt: null };
  // Whoever cancels a correction, or types what can't be read, gives up an answer that may have arrived.
  if (name === "text" && dice.oneIn(3)) delayedValues.set(rowId, undefined);
  const answers: Promise<void>[] = [];
  for (const change of [...failed, ...changes]) {
    answers.push(save(shown, change));
    await wait(dice.below(20));
  }
  // Some may still be on their way, and others wait for them.
  if (dice.oneIn(2)) await goOffline(scene);
  await Promise.all(answers);
  return true;
}

/** Until it has arrived, the device shows what the person has done, whatever the colleague has changed since. */
async function isShownChecked({ app, ledger }: Scene, item: string): Promise<boolean> {
  const { id, place, rows } = ledger;
  const record = await app.readPendingWorkOrder(place.organizationId, id);
  const last = [record?.procedureData?.[rows.checklist], app.getDelayedValues(id).get(rows.checklist)?.unsent]
    .flatMap((row) => row?.checklistOperations ?? [])
    .findLast(({ value }) => value === item);
  return last ? last.op === IChecklistOperation.Add : (await ledger.getArrived()).checked.includes(item);
}

/** What a person does offline. Each is entered in the ledger once the app says that it is saved. */
export const changes: Record<string, (scene: Scene) => Promise<void>> = {
  async status(scene) {
    const status = scene.dice.pick([
      IWorkOrderStatus.Open,
      IWorkOrderStatus.InProgress,
      IWorkOrderStatus.OnHold,
      IWorkOrderStatus.Done,
    ]);
    const { app, device, ledger } = scene;
    const before = device.sent.length;
    let isNew = false;
    // Nobody can choose the status that is shown.
    const isSaved = await app.recordChange(ledger.place.organizationId, ledger.id, (pending) => {
      isNew = pending.status !== status;
      const isReopened = (pending.status ?? ledger.done.status) === IWorkOrderStatus.Done;
      return isNew ? { status, isReopened } : {};
    });
    if (isSaved && isNew) ledger.setStatus(status, before);
  },

  async text(scene) {
    const { ledger } = scene;
    const before = scene.device.sent.length;
    const change = scene.dice.oneIn(2)
      ? { value: `Value ${scene.number}` }
      : { notes: `Note ${scene.number}` };
    if (await fill(scene, ledger.rows.text, change)) ledger.answer(change, before);
  },

  async story(scene) {
    const { refused, rows } = scene.ledger;
    if (await fill(scene, rows.story, { value: TOO_LONG })) refused.hasAnswer = true;
  },

  async textOnline(scene) {
    const { device, ledger, number } = scene;
    const change = { value: `Value ${number}` };
    const before = device.sent.length;
    // Corrected at once.
    const slip = { value: `Valeu ${number}` };
    if (await fillOnline(scene, "text", [slip, change])) ledger.answer(change, before);
  },

  /** The app ends while the answer is on its way, or before it has left. */
  async textCutOff(scene) {
    const { app, device, ledger, number } = scene;
    if (await app.readPendingWorkOrder(ledger.place.organizationId, ledger.id)) return;
    const change = { value: `Value ${number}` };
    const before = device.sent.length;
    const answer = { ...change, change, unsent: change, state: "ERRORED" } as const;
    app.getDelayedValues(ledger.id).update(ledger.rows.text, answer);
    await app.persistor.flush();
    ledger.answer(change, before);
  },

  async checklist(scene) {
    const { device, dice, ledger } = scene;
    const value = dice.pick(CHOICES);
    const isChecked = await isShownChecked(scene, value);
    const op = isChecked ? IChecklistOperation.Remove : IChecklistOperation.Add;
    const before = device.sent.length;
    const change = { checklistOperations: [{ op, value }] };
    if (await fill(scene, ledger.rows.checklist, change)) ledger.answer(change, before);
  },

  async checklistOnline(scene) {
    const { device, dice, ledger } = scene;
    const { checked } = await ledger.getArrived();
    // Often two in a row.
    const items = [...new Set([dice.pick(CHOICES), dice.pick(CHOICES)])];
    const checklistOperations = items.map((value) => ({
      op: checked.includes(value) ? IChecklistOperation.Remove : IChecklistOperation.Add,
      value,
    }));
    const ticks = getFailedItems({ value: "" }, { checklistOperations });
    const before = device.sent.length;
    if (await fillOnline(scene, "checklist", ticks)) ledger.answer({ checklistOperations }, before);
  },

  async time(scene) {
    const { done, place } = scene.ledger;
    // Entries that look alike are the hard ones.
    const duration = scene.dice.pick([600, 900]);
    const startTime = scene.dice.oneIn(2) ? new Date(scene.number * 3_600_000).toISOString() : undefined;
    if (await record(scene, { timeEntry: { duration, startTime, type: IWorkOrderTimeType.Work } }))
      done.times.push(`${place.userId}:${duration}`);
  },

  async timeOnline(scene) {
    const { app, ledger } = scene;
    const { organizationId, userId } = ledger.place;
    // A work order with unsent time can't be opened online.
    if ((await app.readPendingWorkOrder(organizationId, ledger.id))?.timeEntries) return;
    const entry = { workOrderId: ledger.id, duration: 600, type: IWorkOrderTimeType.Work };
    let attempt: TimeAttempt | undefined;
    const onSend = (note?: TimeAttempt) => (attempt = note);
    const { success } = await app.logTime(entry, { from: "test", organizationId, onSend });
    // Its sheet stays open, and records it once the person is offline.
    if (success || (await record(scene, { timeEntry: { ...entry, attempt } })))
      ledger.done.times.push(`${userId}:600`);
  },

  async addFile(scene) {
    const { app, ledger } = scene;
    const fileName = `${scene.number}.pdf`;
    const picked = { uri: `file:///picked/${fileName}`, name: fileName };
    const kept = await app
      .moveFileToWorkOrderFolder(ledger.place.organizationId, ledger.id, picked)
      .catch(() => null);
    const attachment = {
      fileId: kept?.id,
      fileName,
      originalUrl: kept?.path,
      mimeType: "application/pdf",
    };
    if (kept && (await changeFiles(scene, () => [{ operation: Add, attachment }])))
      ledger.done.files.push(fileName);
  },

  async addFileOnline(scene) {
    const { app, ledger, number } = scene;
    const rowId = ledger.rows.file;
    const name = `${number}.pdf`;
    const file = { uri: `file:///picked/${name}`, name, type: "application/pdf" };
    const attachment = await app
      .getUploader()(file)
      .then(({ response }) => response)
      .catch(() => null);
    if (!attachment) return;
    const input = { attachmentOperations: [{ operation: Add, attachment }] };
    const isAttached = await new app.Errand(ledger.place.organizationId)
      .mutate(FillWorkOrderFormValueDocument, { rowId, input })
      .then(({ data }) => !!data?.fillWorkOrderFormRow?.success)
      .catch(() => false);
    // The field shows it as failed, and records it when the person goes offline.
    if (isAttached || (await changeFiles(scene, () => [{ operation: Add, attachment }])))
      ledger.done.files.push(name);
  },

  async removeFile(scene) {
    const { done } = scene.ledger;
    const [fileName] = done.files;
    if (!fileName) return;
    let isFound = false;
    const { file: row } = await scene.ledger.getRows();
    const arrived = row?.valueAttachments.find((file) => file.fileName === fileName);
    const isSaved = await changeFiles(scene, (pending) => {
      const attachmentId =
        pending.find(({ attachment }) => attachment?.fileName === fileName)?.attachmentId ?? arrived?.id;
      isFound = attachmentId !== undefined;
      return isFound ? [{ operation: Remove, attachmentId }] : [];
    });
    if (!isSaved || !isFound) return;
    done.files.shift();
    scene.ledger.removedFiles.push(fileName);
  },

  async comment({ app, dice, ledger, number }) {
    const localId = `comment-${number}`;
    const content = dice.pick(["Done.", "Done.", "  ", TOO_LONG]);
    const localFile = { uri: `file:///${localId}.pdf`, name: `${localId}.pdf`, type: "application/pdf" };
    const clientAttachment = dice.oneIn(3)
      ? { localId, localFile, status: "PRISTINE" as const, attachment: null }
      : null;
    app.store.dispatch(
      app.upsertPendingMessage({
        organizationId: ledger.place.organizationId,
        parentId: `WORK_ORDER${ledger.id}`,
        message: { localId, content, clientAttachment, createdAt: "", status: "PRISTINE" },
      }),
    );
    await app.persistor.flush();
    if (content === TOO_LONG) ledger.refused.comments.add(localId);
    else ledger.done.comments.push(`${ledger.place.userId}:${localId}`);
  },
};
