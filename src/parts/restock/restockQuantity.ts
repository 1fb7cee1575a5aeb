import { readAmount, showNumber, toServiceInteger } from "#/i18n/numbers";

const read = (text: string) => (text.trim() === "" ? 0 : readAmount(text));

/** By how many whole units the stock changes. Undefined if the text isn't a number, or too large a one. */
export function getStockChange(text: string): number | undefined {
  const number = read(text);
  // Adding 0 turns the -0 of "-0.5" into 0.
  return number === undefined ? undefined : toServiceInteger(Math.trunc(number) + 0);
}

/** The text after a press on plus or minus. */
export function stepQuantity(text: string, step: 1 | -1): string {
  const number = read(text);
  return number === undefined ? "" : showNumber(Number((number + step).toFixed(6)));
}

/** Whether the sheet can be sent. Whoever takes units out must say why. */
export function canRestock(text: string, note: string): boolean {
  const change = getStockChange(text) ?? 0;
  return change > 0 || (change < 0 && note.trim() !== "");
}
