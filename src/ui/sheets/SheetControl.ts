import type { ModalSheetHandle } from "#/ui/sheets/ModalSheet";

/** In milliseconds, for the owner to render without the sheet. */
const SETTLING_TIME = 250;

/** Closes a sheet, and lets callers wait until it has closed. */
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
   * Resolves once the screen below has settled, or at once if no sheet is open. A late call, from something that was
   * started in an earlier opening, doesn't close the sheet.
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
