import { IFormRowType } from "#/data/schema.generated";
import { truncateEllipsis } from "#/i18n/strings";

interface Row {
  type: IFormRowType;
  label: string;
}

/** Some are whole instructions. */
const HEADING_LENGTH = 100;

/** For where steps are named out of their place: with the heading above them, as others may be called the same. */
export function nameRows<Given extends Row>(rows: readonly Given[] = []): Given[] {
  let heading = "";
  return rows.map((row) => {
    if (row.type === IFormRowType.Header) heading = truncateEllipsis(row.label, HEADING_LENGTH);
    else if (heading) return { ...row, label: `${heading}: ${row.label}` };
    return row;
  });
}
