import type { KeyboardEvent } from "react";

const steps: Record<string, (columns: number) => number> = {
  ArrowLeft: () => -1,
  ArrowRight: () => 1,
  ArrowUp: (columns) => -columns,
  ArrowDown: (columns) => columns,
};

/** For the view around buttons in rows: the arrow keys go from one to the next. */
export const gridProps = (columns: number): object => ({
  onKeyDown: (event: KeyboardEvent<HTMLElement>) => {
    const step = steps[event.key]?.(columns);
    if (step === undefined) return;
    event.preventDefault();
    const cells = Array.from(event.currentTarget.querySelectorAll("button"));
    const index = cells.findIndex((cell) => cell === document.activeElement);
    cells[index + step]?.focus();
  },
});

/** The tab key stops at a single cell of the grid. The cells are buttons, which browsers don't call selected. */
export const gridCellProps = (isEntry: boolean, isSelected: boolean): object => ({
  tabIndex: isEntry ? 0 : -1,
  "aria-pressed": isSelected,
});
