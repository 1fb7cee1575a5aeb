import { FillRowFileInput } from "#/procedures/fill/files/FillRowFileInput";
import { FieldBox } from "#/procedures/fill/frame/FieldBox";
import type { KindRowProps } from "#/procedures/fill/KindRowProps";

export const FileFillRow = (row: KindRowProps) => (
  <FieldBox row={row}>
    <FillRowFileInput {...row} />
  </FieldBox>
);
