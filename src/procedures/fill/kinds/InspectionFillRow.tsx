import { FieldBox } from "#/procedures/fill/frame/FieldBox";
import { ChoiceButtons } from "#/procedures/fill/inputs/ChoiceButtons";
import { NotesAndFilesFooter } from "#/procedures/fill/inputs/NotesAndFilesFooter";
import type { KindRowProps } from "#/procedures/fill/KindRowProps";

export const InspectionFillRow = (row: KindRowProps) => (
  <FieldBox row={row}>
    <ChoiceButtons {...row} />
    <NotesAndFilesFooter {...row} />
  </FieldBox>
);
