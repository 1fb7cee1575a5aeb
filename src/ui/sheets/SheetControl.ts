import type { ModalSheetHandle } from "#/ui/sheets/ModalSheet";

/** Time for the owner to take in that the sheet has closed. */
const SETTLING_TIME = 250;

/** Joins a sheet with those who wait until it has closed. */
export class SheetControl {
  #sheet: ModalSheetHandle | null = null;
  #waiting: (() => void)[] = [];
  #opening = 0;

  readonly attach = (sheet: ModalSheetHandle | null): void => {
    this.#sheet = sheet;
  };

  readonly opened = (opening: number): void => {
    this.#opening = opening;
  };

  /**
   * Resolves once the screen below has settled, or at once where no sheet is open. What was begun in an earlier opening
   * leaves the sheet alone.
   */
  readonly close = (opening = this.#opening): Promise<void> =>
    new Promise((resolve) => {
      if (!this.#sheet || opening !== this.#opening) {
        resolve();
        return;
      }
      this.#waiting.push(resolve);
      this.#sheet.close();
    });

  readonly closed = (): void => {
    for (const resolve of this.#waiting) setTimeout(resolve, SETTLING_TIME);
    this.#waiting = [];
  };
}
