import { useSyncExternalStore } from "react";
import { watchSession } from "#/data/session";
import type { HeldRow } from "#/offline/shared/heldRow";
import { makeListeners } from "#/platform/runtime/makeListeners";
import type { AttachmentOperation, FillRowChange, HeldFiles } from "#/procedures/shared/fillRowProps";
import { TEXTS } from "#/workorders/details/procedure/rowChanges";

/** What a row shows in place of what is stored: while it is typed in, while it is saved, and after that has failed. */
interface DelayedValue {
  value?: string;
  notes?: string;
  /** The last change that was committed. */
  change?: FillRowChange;
  /** What the service held when that was sent. Unknown where an earlier change may have arrived as well. */
  sentOver?: HeldRow;
  /** The items of a checklist whose change has failed and wasn't sent again. */
  failedItems?: ReadonlySet<string>;
  /** The latest request, until the row has stopped showing how it went. */
  request?: { isAnswered: boolean };
  /** The person has typed something since the last commit. */
  isTypedIn?: boolean;
  state?: "SAVING" | "ERRORED";
  errorText?: string;
  /** It was given offline. Its record on the device decides how long it is shown. */
  isRefused?: boolean;
}

/** By row. Not in React's state, so that a keystroke renders its own row and not the hundreds around it. */
export class DelayedValues {
  readonly #values = new Map<number, DelayedValue>();
  readonly #listeners = new Map<number, ReturnType<typeof makeListeners>>();
  readonly files: HeldFiles = new Map();

  get = (rowId: number): DelayedValue | undefined => this.#values.get(rowId);

  /** Undefined shows the stored row again. */
  set = (rowId: number, delayed: DelayedValue | undefined): void => {
    if (delayed) this.#values.set(rowId, delayed);
    else this.#values.delete(rowId);
    this.#listeners.get(rowId)?.call();
  };

  update = (rowId: number, changes: DelayedValue): void =>
    this.set(rowId, { ...this.get(rowId), ...changes });

  /** For a change that is stored now, or was none. What was typed in the row's other field, or failed there, stays. */
  forget = (rowId: number, change: FillRowChange): void => {
    const shown = this.get(rowId);
    if (!TEXTS.some((name) => change[name] === undefined && shown?.[name] !== undefined))
      this.set(rowId, undefined);
  };

  subscribe = (rowId: number, listener: () => void): (() => void) => {
    const listeners = this.#listeners.get(rowId) ?? makeListeners();
    this.#listeners.set(rowId, listeners);
    return listeners.add(listener);
  };

  get failed(): [rowId: number, DelayedValue][] {
    return [...this.#values].filter(([, { state }]) => state === "ERRORED");
  }

  /** For files that are stored now. A row that isn't drawn doesn't notice that, and would go on showing them as new. */
  forgetFiles = (rowId: number, operations: readonly AttachmentOperation[]): void => {
    const left = (this.files.get(rowId) ?? []).filter(
      (file) => !operations.some(({ attachment }) => attachment.originalUrl === file.attachment?.originalUrl),
    );
    if (left.length > 0) this.files.set(rowId, left);
    else this.files.delete(rowId);
  };

  /** Failed uploads begin again when their rows are next drawn. */
  retryUploads = (): void => {
    for (const [rowId, files] of this.files)
      this.files.set(
        rowId,
        files.map((file) => (file.status === "CANCELLED" ? { ...file, status: "PRISTINE" } : file)),
      );
  };

  /** Drops what is neither being saved nor has failed. */
  forgetSettled = (): void => {
    for (const [rowId, { state }] of this.#values) if (!state) this.set(rowId, undefined);
  };
}

const kept = new Map<number, { values: DelayedValues; isStillHere: () => boolean }>();

/**
 * The values of a work order. What has failed outlives the procedure's screen: when the connection is lost, the person
 * has to leave it to switch to offline mode.
 */
export function getDelayedValues(workOrderId: number): DelayedValues {
  const held = kept.get(workOrderId);
  if (held?.isStillHere()) return held.values;
  const values = new DelayedValues();
  kept.set(workOrderId, { values, isStillHere: watchSession() });
  return values;
}

export const useDelayedValue = (values: DelayedValues, rowId: number) =>
  useSyncExternalStore(
    (listener) => values.subscribe(rowId, listener),
    () => values.get(rowId),
  );
