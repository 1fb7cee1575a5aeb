/** Devices move the focus through a grid by themselves. */
export const gridProps = (_columns: number): object => ({});

export const gridCellProps = (_isEntry: boolean, isSelected: boolean): object => ({
  "aria-selected": isSelected,
});
