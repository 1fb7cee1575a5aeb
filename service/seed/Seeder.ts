import type { Database } from "../data/Database";
import type { AttachmentRow, FieldValue, UserRow } from "../data/rows";
import type { Calendar } from "./Calendar";

/** What the parts of the sample data have in common. */
export class Seeder {
  constructor(
    readonly db: Database,
    readonly calendar: Calendar,
    readonly organizationId: number,
    readonly staff: readonly UserRow[],
  ) {}

  id(): number {
    return this.db.nextId();
  }

  /** The id of the person with this place in the staff list. */
  person(index: number): number {
    return this.staff[index % this.staff.length]?.id ?? 0;
  }

  picture(motif: string): AttachmentRow {
    return this.#attach(`photo-${motif}`, `${motif}.jpg`, "image/jpeg", `/images/photo-${motif}`);
  }

  file(fileName: string, mimeType = "application/pdf"): AttachmentRow {
    return this.#attach(`sample-${fileName}`, fileName, mimeType, `/api/files/sample-${fileName}`);
  }

  values(fields: readonly number[], values: readonly (string | null)[]): FieldValue[] {
    return fields.map((fieldId, index) => ({ id: this.id(), fieldId, value: values[index] ?? null }));
  }

  #attach(fileId: string, fileName: string, mimeType: string, originalUrl: string): AttachmentRow {
    const { organizationId } = this;
    const size = mimeType.startsWith("image/") ? { width: 800, height: 600 } : { width: null, height: null };
    return this.db.attachments.write({
      id: this.id(),
      organizationId,
      fileId,
      fileName,
      mimeType,
      originalUrl,
      ...size,
    });
  }

  /** What every described thing has; made by the given person so many days ago. */
  base(creator: number, daysAgo: number) {
    const at = this.calendar.days(-daysAgo);
    return {
      id: this.id(),
      organizationId: this.organizationId,
      creatorId: this.person(creator),
      description: "",
      thumbnailId: null,
      attachmentIds: [],
      createdAt: at,
      updatedAt: at,
      archivedAt: null,
    };
  }
}

/** A row by its name, which must be there. */
export function named<Row>(rows: ReadonlyMap<string, Row>, name: string): Row {
  const row = rows.get(name);
  if (!row) throw new Error(`The sample data has no "${name}".`);
  return row;
}
