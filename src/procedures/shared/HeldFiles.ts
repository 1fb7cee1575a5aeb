import type { ClientAttachment } from "#/data/upload/ClientAttachment";
import { makeListeners } from "#/platform/runtime/makeListeners";

export type Files = readonly ClientAttachment[];

const NONE: Files = [];

/** What was picked or removed in the rows of a procedure, and isn't stored yet. */
export class HeldFiles {
  readonly #files = new Map<number, Files>();
  readonly #listeners = makeListeners();
  readonly subscribe = this.#listeners.add;

  get rows(): [rowId: number, Files][] {
    return [...this.#files];
  }

  get(rowId: number): Files {
    return this.#files.get(rowId) ?? NONE;
  }

  set(rowId: number, files: Files): void {
    if (files.length > 0) this.#files.set(rowId, files);
    else if (!this.#files.delete(rowId)) return;
    this.#listeners.call();
  }

  filter(rowId: number, isWanted: (file: ClientAttachment) => boolean): void {
    const files = this.get(rowId);
    const rest = files.filter(isWanted);
    if (rest.length < files.length) this.set(rowId, rest);
  }
}
