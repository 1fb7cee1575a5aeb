import { useSyncExternalStore } from "react";
import { watchSession } from "#/data/session";
import { makeListeners } from "#/platform/runtime/makeListeners";
import type { AttachmentOperation, FillRowChange, HeldFiles } from "#/procedures/shared/fillRowProps";
import { TEXTS } from "#/workorders/details/procedure/rowChanges";

/** What a row shows in place of what is stored: while it is typed in, while it is saved, and after that has failed. */
export interface DelayedValue {
  value?: string;
  notes?: string;
  /** The last one that was committed. */
  change?: FillRowChange;
  /** Those of a checklist whose change has failed and wasn't sent again. */
  failedItems?: ReadonlySet<string>;
  /** The request that the row waits for, or whose success it shows. */
  request?: { isAnswered: boolean };
  /** Since the last commit. */
  isTypedIn?: boolean;
  state?: "SAVING" | "ERRORED";
  errorText?: string;
}

/** Outside React's state, so that a keystroke draws its own row and none of the hundreds around it. */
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

  /** Once the change is stored, or is none. What is typed or has failed in the row's other field stays. */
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

  /** They are stored now. A row that is off the screen doesn't see that, and would show them for ever. */
  forgetFiles = (rowId: number, operations: readonly AttachmentOperation[]): void => {
    const left = (this.files.get(rowId) ?? []).filter(
      (file) => !operations.some(({ attachment }) => attachment.originalUrl === file.attachment?.originalUrl),
    );
    if (left.length > 0) this.files.set(rowId, left);
    else this.files.delete(rowId);
  };

  /** What was only shown longer than needed. */
  forgetSettled = (): void => {
    for (const [rowId, { state }] of this.#values) if (!state) this.set(rowId, undefined);
  };
}

const kept = new Map<number, { values: DelayedValues; isStillHere: () => boolean }>();

/**
 * Of a work order. They outlast the procedure's screen with what has failed: where the connection is lost, the way to
 * offline mode leads over the list.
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
