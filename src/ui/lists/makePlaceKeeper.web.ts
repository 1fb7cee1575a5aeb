/**
 * For an inverted list: keeps the visible rows where they are when rows below them are added, removed or changed. The
 * browser's own scroll anchoring can't do that. After a jump it holds on to the upper end of the list, which moves when
 * an older page is added.
 *
 * Call the function after every change and every scroll.
 */
export function makePlaceKeeper() {
  let held: { row: Element; distance: number } | undefined;

  return (scroller: HTMLElement, list: HTMLElement): void => {
    const getDistance = (row: Element) =>
      list.getBoundingClientRect().bottom - row.getBoundingClientRect().bottom;

    const moved = held?.row.isConnected ? getDistance(held.row) - held.distance : 0;
    // At the bottom (0) the list stays there, and so follows the newest row.
    if (Math.abs(moved) >= 0.5 && scroller.scrollTop < 0) scroller.scrollTop -= moved;

    const { top } = scroller.getBoundingClientRect();
    const row = [...list.querySelectorAll(":scope > [data-key]")].find(
      (cell) => cell.getBoundingClientRect().bottom > top,
    );
    held = row && { row, distance: getDistance(row) };
  };
}
