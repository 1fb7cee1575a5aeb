import {
  IChecklistOperation,
  IFormRowAttachmentOperation,
  IFormRowType,
  IWorkOrderStatus,
  IWorkOrderTimeType,
} from "#/data/schema.generated";
import type { PendingAttachmentOperation, PendingRowData } from "#/data/store/offlineData";
import type { PendingChange } from "#/offline/pending/mergeChange";
import type { Dice } from "#/offline/roughDay/Dice";
import { CHOICES, type Ledger } from "#/offline/roughDay/Ledger";
import type { App } from "#/offline/roughDay/RoughDevice";

interface Scene {
  app: App;
  dice: Dice;
  ledger: Ledger;
  /** The number of the step. It makes texts and names unique. */
  number: number;
}

const { Add, Remove } = IFormRowAttachmentOperation;

const record = ({ app, ledger }: Scene, change: PendingChange) =>
  app.recordChange(ledger.place.organizationId, ledger.id, () => change);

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
    return app.changeRowFiles(pending, { id: ledger.rows.file, type: IFormRowType.File }, operations);
  });

/** What a person does offline. Each is entered in the ledger once the app says that it is saved. */
export const changes: Record<string, (scene: Scene) => Promise<void>> = {
  async status(scene) {
    const status = scene.dice.pick([
      IWorkOrderStatus.Open,
      IWorkOrderStatus.InProgress,
      IWorkOrderStatus.OnHold,
    ]);
    if (await record(scene, { status })) scene.ledger.done.status = status;
  },

  async text(scene) {
    const { done, rows } = scene.ledger;
    const change = scene.dice.oneIn(2)
      ? { value: `Value ${scene.number}` }
      : { notes: `Note ${scene.number}` };
    if (await fill(scene, rows.text, change)) Object.assign(done, change);
  },

  async checklist(scene) {
    const { done, rows } = scene.ledger;
    const value = scene.dice.pick(CHOICES);
    const isChecked = done.checked.includes(value);
    const op = isChecked ? IChecklistOperation.Remove : IChecklistOperation.Add;
    if (await fill(scene, rows.checklist, { checklistOperations: [{ op, value }] }))
      done.checked = isChecked ? done.checked.filter((other) => other !== value) : [...done.checked, value];
  },

  async time(scene) {
    const { done, place } = scene.ledger;
    // Entries that look alike are the hard ones.
    const duration = scene.dice.pick([600, 900]);
    const startTime = scene.dice.oneIn(2) ? new Date(scene.number * 3_600_000).toISOString() : undefined;
    if (await record(scene, { timeEntry: { duration, startTime, type: IWorkOrderTimeType.Work } }))
      done.times.push(`${place.userId}:${duration}`);
  },

  async addFile(scene) {
    const fileName = `${scene.number}.pdf`;
    const attachment = { fileName, originalUrl: `file:///${fileName}`, mimeType: "application/pdf" };
    if (await changeFiles(scene, () => [{ operation: Add, attachment }]))
      scene.ledger.done.files.push(fileName);
  },

  async removeFile(scene) {
    const { done } = scene.ledger;
    const [fileName] = done.files;
    if (!fileName) return;
    let isFound = false;
    const arrived = (await scene.ledger.getFiles()).find((file) => file.fileName === fileName);
    const isSaved = await changeFiles(scene, (pending) => {
      const attachmentId =
        pending.find(({ attachment }) => attachment?.fileName === fileName)?.attachmentId ?? arrived?.id;
      isFound = attachmentId !== undefined;
      return isFound ? [{ operation: Remove, attachmentId }] : [];
    });
    if (isSaved && isFound) done.files.shift();
  },

  async comment({ app, dice, ledger, number }) {
    const localId = `comment-${number}`;
    const localFile = { uri: `file:///${localId}.pdf`, name: `${localId}.pdf`, type: "application/pdf" };
    const clientAttachment = dice.oneIn(3)
      ? { localId, localFile, status: "PRISTINE" as const, attachment: null }
      : null;
    app.store.dispatch(
      app.upsertPendingMessage({
        organizationId: ledger.place.organizationId,
        parentId: `WORK_ORDER${ledger.id}`,
        message: { localId, content: "Done.", clientAttachment, createdAt: "", status: "PRISTINE" },
      }),
    );
    await app.persistor.flush();
    ledger.done.comments.push(`${ledger.place.userId}:${localId}`);
  },
};
