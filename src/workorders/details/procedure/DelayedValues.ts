import { useSyncExternalStore } from "react";
import { getCurrentOrganizationId } from "#/data/graphql/currentOrganization";
import type { MutationRun } from "#/data/graphql/runSingleMutation";
import { IWorkOrderStatus } from "#/data/schema.generated";
import { watchSession } from "#/data/session";
import type { PendingRowData } from "#/data/store/offlineData";
import { isOffline } from "#/data/store/offlineSettings";
import { getOtherForms, UNSENT_ANSWERS } from "#/data/store/otherForm";
import { store } from "#/data/store/store";
import type { ClientAttachment } from "#/data/upload/ClientAttachment";
import { i18n } from "#/i18n/i18n";
import { toHeldRow } from "#/offline/shared/heldRow";
import { hasAnswer, takesAnswer, withoutArrivedAnswers } from "#/offline/shared/rowAnswers";
import { syncQuietly } from "#/offline/shared/syncQuietly";
import { makeListeners } from "#/platform/runtime/makeListeners";
import { withLock } from "#/platform/storage/withLock";
import type { AttachmentOperation, FillRowChange } from "#/procedures/shared/fillRowProps";
import { type Files, HeldFiles } from "#/procedures/shared/HeldFiles";
import { findStoredFile } from "#/procedures/shared/findStoredFile";
import type { BannerRecord } from "#/ui/feedback/Banner";
import { getTexts, isChanged, type Texts, TEXTS } from "#/workorders/details/procedure/rowChanges";
import type { IWorkOrderFormRowFragment } from "#/workorders/shared/data/details/WorkOrderFormRowFragment.generated";

/** What a row shows in place of what is stored: while it is typed in, while it is saved, and after that has failed. */
interface DelayedValue extends Texts {
  /** What the person has typed since they last committed it. On a phone, they may give another answer meanwhile. */
  typed?: Texts;
  /** Why that can't be saved as it stands. */
  typedFault?: string;
  /** The last change that was committed. */
  change?: FillRowChange;
  /** What the service hasn't taken yet, as it is recorded offline. */
  unsent?: PendingRowData;
  /** What stood where they began to type, what they wrote since, and what they were told of: they may replace only this. */
  seen?: Texts[];
  state?: "SAVING" | "ERRORED";
  errorText?: string;
  /** It was given offline and refused since. Its record on the device decides how long it is shown. */
  isRecorded?: boolean;
}

/** What isn't saved yet, by row. It lies in the store, as the app may end before it is. */
interface Unsaved {
  organizationId: number;
  values: [number, DelayedValue][];
  files: [number, Files][];
  removedFiles: [number, Files][];
}

const unsaved = getOtherForms<Unsaved>();

export const getShownTexts = ({ typed, ...committed }: DelayedValue = {}): Texts => ({
  ...getTexts(committed),
  ...typed,
});

/** What the person is still typing beside the change that they commit. */
export const getTypedBeside = (change: Texts, { typed }: DelayedValue = {}): Texts | undefined =>
  TEXTS.some((name) => typed?.[name] !== undefined && change[name] === undefined) ? typed : undefined;

const isUnsaved = ({ state, unsent }: DelayedValue): boolean => state === "ERRORED" || !!unsent;

/** By row. Not in React's state, so that a keystroke renders its own row and not the hundreds around it. */
export class DelayedValues {
  readonly #id: string;
  readonly #values = new Map<number, DelayedValue>();
  readonly #listeners = new Map<number, ReturnType<typeof makeListeners>>();
  readonly #anyListeners = makeListeners();
  readonly subscribeToAll = this.#anyListeners.add;
  readonly files = new HeldFiles();
  readonly removedFiles = new HeldFiles();
  /** What was sent and has no answer yet. */
  readonly underWay = new Set<Promise<MutationRun<unknown>>>();
  readonly isStillHere = watchSession();
  organizationId = getCurrentOrganizationId() ?? 0;
  /** About the answers that failed and are still unsaved. The work order's screens show the last one. */
  banners: (BannerRecord & { rowId: number })[] = [];
  readonly #closedMessages = new Set<string>();

  constructor(readonly workOrderId: number) {
    this.#id = `${UNSENT_ANSWERS}${workOrderId}`;
    // Nothing else writes there.
    const left = store.getState().otherForm[this.#id] as Unsaved | undefined;
    if (left) this.#restore(left);
    for (const files of [this.files, this.removedFiles]) files.subscribe(() => this.keep());
  }

  /** What the last run of the app was sending when it ended has failed. */
  #restore(left: Unsaved): void {
    const failure = { errorText: i18n.t("notSavedYet"), state: "ERRORED" } as const;
    this.organizationId = left.organizationId;
    for (const [rowId, files] of left.files) this.files.set(rowId, files);
    for (const [rowId, files] of left.removedFiles) this.removedFiles.set(rowId, files);
    for (const [rowId] of [...this.files.rows, ...this.removedFiles.rows])
      if (this.hasUnsentFiles(rowId)) this.#values.set(rowId, failure);
    for (const [rowId, value] of left.values) {
      const { change, unsent, typed = {}, typedFault: fault } = value;
      // What was typed and taken back is no correction.
      const before = { ...value.seen?.[0], ...change };
      const isCorrected = TEXTS.some((name) => typed[name] !== undefined && typed[name] !== before[name]);
      if (isCorrected) {
        // It takes the place of what had failed, which must not be sent any more.
        const rest = unsent && {
          ...unsent,
          ...("value" in typed && { value: undefined }),
          ...("notes" in typed && { notes: undefined }),
        };
        const corrected = { ...change, ...typed, fault };
        const errorText = fault ?? failure.errorText;
        this.#values.set(rowId, { ...value, ...failure, errorText, change: corrected, unsent: rest });
      } else if (change) this.#values.set(rowId, { ...failure, ...value, state: "ERRORED" });
    }
  }

  /** Puts into the store what isn't saved yet. */
  keep(): void {
    this.banners = this.banners.filter(({ rowId }) => isUnsaved(this.get(rowId) ?? {}));
    this.#anyListeners.call();
    if (!this.isStillHere()) return;
    const values = [...this.#values].flatMap(([rowId, value]): Unsaved["values"] =>
      value.typed || (isUnsaved(value) && !value.isRecorded) ? [[rowId, value]] : [],
    );
    const { organizationId } = this;
    const files = this.files.rows;
    const removedFiles = this.removedFiles.rows;
    const isEmpty = values.length + files.length + removedFiles.length === 0;
    const state = store.getState();
    if (isEmpty && !(this.#id in state.otherForm)) return;
    store.dispatch(
      unsaved.update({
        id: this.#id,
        form: isEmpty ? null : { organizationId, values, files, removedFiles },
      }),
    );
    const { status } = state.offlineData.pendingData[organizationId]?.[this.workOrderId] ?? {};
    // It has waited for the last of them.
    if (isEmpty && status === IWorkOrderStatus.Done && !isOffline(state))
      void syncQuietly(organizationId, this.workOrderId);
  }

  get = (rowId: number): DelayedValue | undefined => this.#values.get(rowId);

  /** Undefined shows the stored row again. */
  set = (rowId: number, delayed: DelayedValue | undefined): void => {
    if (delayed) this.#values.set(rowId, delayed);
    else this.#values.delete(rowId);
    this.keep();
    this.#listeners.get(rowId)?.call();
  };

  update = (rowId: number, changes: DelayedValue): void =>
    this.set(rowId, { ...this.get(rowId), ...changes });

  /** What is tried again by itself is no news, whether its banner is still there or the person has closed it. */
  tell = (rowId: number, message: string, isByPerson: boolean): void => {
    const last = this.banners.findLast((banner) => banner.rowId === rowId);
    if (!isByPerson && (last?.message === message || this.#closedMessages.has(message))) return;
    this.banners.push({ rowId, message, type: "ERROR", closeable: true });
    this.#anyListeners.call();
  };

  /** On all screens, and also those that lie behind the last one: the fields still tell of each. */
  closeBanners = (): void => {
    for (const { message } of this.banners) this.#closedMessages.add(message);
    this.banners = [];
    this.#anyListeners.call();
  };

  /** For a change that is stored now, or was none. What was typed in the row's other field, or failed there, stays. */
  forget = (rowId: number, change: FillRowChange): void => {
    const shown = this.get(rowId);
    const typed = getTypedBeside(change, shown);
    const isLeft = typed || TEXTS.some((name) => change[name] === undefined && shown?.[name] !== undefined);
    this.set(rowId, isLeft ? { ...shown, typed } : undefined);
  };

  /** For the next answer to a row that shows a refusal: the person has seen it, so all that the row shows counts. */
  decide = (rowId: number): void => {
    const { unsent } = this.get(rowId) ?? {};
    if (unsent?.refusal)
      this.update(rowId, { unsent: { ...unsent, attempt: undefined, refusal: undefined } });
  };

  /** For an answer that is over. What was typed since stays, and so does the failure of files that wait. */
  settle = (rowId: number): void => {
    const { typed, typedFault, seen, state, errorText } = this.get(rowId) ?? {};
    const left = typed && { typed, typedFault, seen };
    const hasFailed = state === "ERRORED" && this.hasUnsentFiles(rowId);
    this.set(rowId, hasFailed ? { ...left, state, errorText } : left);
  };

  /** Apart from those that are still to be uploaded. */
  hasUnsentFiles(rowId: number): boolean {
    const isUploaded = this.files.get(rowId).some(({ status }) => status === "UPLOADED");
    return isUploaded || this.removedFiles.get(rowId).length > 0;
  }

  subscribe = (rowId: number, listener: () => void): (() => void) => {
    const listeners = this.#listeners.get(rowId) ?? makeListeners();
    this.#listeners.set(rowId, listeners);
    return listeners.add(listener);
  };

  /** Also those of which only files are. */
  get unsavedRows(): Set<number> {
    const answers = [...this.#values].filter(([, value]) => isUnsaved(value));
    const rows = [...this.files.rows, ...this.removedFiles.rows, ...answers];
    return new Set(rows.map(([rowId]) => rowId));
  }

  /** Those whose fields somebody has removed meanwhile: what was written there goes to the comments. */
  getGone = (rows: readonly IWorkOrderFormRowFragment[]): number[] =>
    [...this.unsavedRows].filter(
      (rowId) => !rows.some((row) => row.id === rowId && takesAnswer(row, this.get(rowId)?.unsent)),
    );

  get failed(): [rowId: number, DelayedValue][] {
    return [...this.#values].filter(([, { state }]) => state === "ERRORED");
  }

  /** Only the service's word of these was lost. Sent again, they would replace what others have answered since. */
  forgetArrived = (rows: readonly IWorkOrderFormRowFragment[]): void => {
    const find = (rowId: number) => rows.find(({ id }) => id === rowId);
    for (const [rowId] of this.files.rows)
      this.files.filter(
        rowId,
        ({ attachment }) => !findStoredFile(find(rowId)?.valueAttachments, attachment),
      );
    for (const [rowId] of this.removedFiles.rows)
      this.removedFiles.filter(
        rowId,
        (file) => find(rowId)?.valueAttachments.some(({ id }) => id === file.attachment?.id) ?? true,
      );
    for (const [rowId, { unsent, change, typed }] of this.failed) {
      const row = find(rowId);
      const isLeft =
        unsent && hasAnswer(unsent)
          ? row && hasAnswer(withoutArrivedAnswers(unsent, toHeldRow(row)))
          : (row && change && isChanged(row, change)) || this.hasUnsentFiles(rowId);
      if (!row || isLeft) continue;
      // If the app has ended since, nobody types there any more.
      if (typed && !isChanged(row, typed)) this.update(rowId, { typed: undefined });
      this.settle(rowId);
    }
  };

  /** For files that are stored or removed now. A row that isn't drawn doesn't notice that, and would go on showing them. */
  forgetFiles = (rowId: number, operations: readonly AttachmentOperation[]): void => {
    const isLeft = ({ attachment }: ClientAttachment) =>
      !operations.some((other) => other.attachment.originalUrl === attachment?.originalUrl);
    this.files.filter(rowId, isLeft);
    this.removedFiles.filter(rowId, isLeft);
  };

  /** Whoever goes on without the files that failed doesn't want them later. Others may have failed since. */
  dropFailedUploads = (asked: Files): void => {
    for (const [rowId] of this.files.rows)
      this.files.filter(rowId, (file) => file.status !== "CANCELLED" || !asked.includes(file));
  };

  /** Failed uploads begin again when their rows are next drawn. */
  retryUploads = (): void => {
    for (const [rowId, files] of this.files.rows)
      this.files.set(
        rowId,
        files.map((file) => (file.status === "CANCELLED" ? { ...file, status: "PRISTINE" } : file)),
      );
  };
}

const kept = new Map<number, DelayedValues>();

/**
 * The values of a work order. What has failed outlives the procedure's screen: when the connection is lost, the person
 * has to leave it to switch to offline mode.
 */
export function getDelayedValues(workOrderId: number): DelayedValues {
  const held = kept.get(workOrderId);
  if (held?.isStillHere()) return held;
  const values = new DelayedValues(workOrderId);
  kept.set(workOrderId, values);
  return values;
}

/** Those of all work orders, also of those that only the last run of the app has opened. */
export function getAllDelayedValues(): DelayedValues[] {
  for (const id of Object.keys(store.getState().otherForm))
    if (id.startsWith(UNSENT_ANSWERS)) getDelayedValues(Number(id.slice(UNSENT_ANSWERS.length)));
  return [...kept.values()].filter((values) => values.isStillHere());
}

/** An answer that left while it is being recorded offline would lack the note of it there. */
export const whileNoneIsRecorded = <Result>(work: () => Promise<Result>): Promise<Result> =>
  withLock("offline:unsavedAnswers", work);

export const useDelayedValue = (values: DelayedValues, rowId: number) =>
  useSyncExternalStore(
    (listener) => values.subscribe(rowId, listener),
    () => values.get(rowId),
  );
