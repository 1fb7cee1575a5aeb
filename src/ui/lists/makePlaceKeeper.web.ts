/**
 * Keeps what is in sight in its place when rows below it come, go or change in a list that counts from its bottom
 * edge. The browser's own scroll anchoring won't do: after a leap it holds on to the upper end of the list, which an
 * older page moves.
 *
 * The function is to be called after every change and every scroll.
 */
export function makePlaceKeeper() {
  let held: { row: Element; distance: number } | undefined;

  return (scroller: HTMLElement, list: HTMLElement): void => {
    const getDistance = (row: Element) =>
      list.getBoundingClientRect().bottom - row.getBoundingClientRect().bottom;

    const moved = held?.row.isConnected ? getDistance(held.row) - held.distance : 0;
    // At the newest row the list follows what arrives.
    if (Math.abs(moved) >= 0.5 && scroller.scrollTop < 0) scroller.scrollTop -= moved;

    const { top } = scroller.getBoundingClientRect();
    const row = [...list.querySelectorAll(":scope > [data-key]")].find(
      (cell) => cell.getBoundingClientRect().bottom > top,
    );
    held = row && { row, distance: getDistance(row) };
  };
}
