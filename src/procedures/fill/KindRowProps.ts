import type { RowAttachments } from "#/procedures/fill/files/useRowAttachments";
import type { FillRowChange, FillRowProps } from "#/procedures/shared/fillRowProps";

/** The host's inputs, and its callbacks bound to the row. */
export interface KindRowProps extends FillRowProps {
  files: RowAttachments;
  onEdit: (change: FillRowChange) => void;
  onCommit: (change: FillRowChange) => void;
  onFocus: () => void;
  onRetry: () => void;
}
