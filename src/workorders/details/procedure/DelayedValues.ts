import { useSyncExternalStore } from "react";

/** What a row shows in place of what is stored: while it is typed in, while it is saved, and after that has failed. */
interface DelayedValue {
  value?: string;
  notes?: string;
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
  readonly #listeners = new Map<number, () => void>();

  get = (rowId: number): DelayedValue | undefined => this.#values.get(rowId);

  /** Undefined shows the stored row again. */
  set = (rowId: number, delayed: DelayedValue | undefined): void => {
    if (delayed) this.#values.set(rowId, delayed);
    else this.#values.delete(rowId);
    this.#listeners.get(rowId)?.();
  };

  update = (rowId: number, changes: DelayedValue): void =>
    this.set(rowId, { ...this.get(rowId), ...changes });

  /** One listener for each row. */
  subscribe = (rowId: number, listener: () => void): (() => void) => {
    this.#listeners.set(rowId, listener);
    return () => this.#listeners.delete(rowId);
  };
}

export const useDelayedValue = (values: DelayedValues, rowId: number) =>
  useSyncExternalStore(
    (listener) => values.subscribe(rowId, listener),
    () => values.get(rowId),
  );
