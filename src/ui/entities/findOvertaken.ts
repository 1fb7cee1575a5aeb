import { Overtaken } from "#/data/errors/errorKinds";
import { makeSessionMap } from "#/data/session";
import { showStored } from "#/i18n/dates";
import { i18n } from "#/i18n/i18n";
import { readCents } from "#/i18n/money";
import { readAmount } from "#/i18n/numbers";
import { getCustomValues } from "#/ui/entities/mergeChanges";

/** Texts in a form that are picked, and those that are told joined to others. All others were typed. */
const PICKED = [
  "type",
  "status",
  "priority",
  "condition",
  "readingFrequencyType",
  "readingFrequencyInterval",
  "color",
  "img",
  "thumbnailLocalId",
  "hours",
  "minutes",
  "amount",
  "dataPointsNumerator",
  "dataPointsDenominator",
];

/**
 * The service rounds money and stores "1,200" as 1200, 0 as nothing, and phone numbers with their country.
 */
function asStored(field: string, value: unknown): unknown {
  const text = String(value ?? "")
    .replaceAll(/\s+/g, " ")
    .trim();
  if (field === "phoneNumber") return text.replaceAll(/\D/g, "").slice(-7);
  const read = /cost|rate/i.test(field) ? readCents : readAmount;
  return (read(text) ?? text.toLowerCase()) || "";
}

/** What was last sent of each thing. A form that was left and opened again must not take it for somebody else's. */
const sent = makeSessionMap<string, readonly object[]>();

interface PartRow {
  part: { id: number; name: string };
  quantityUsed: string;
}

const isSame = (row: PartRow) => (other: PartRow) => other.part.id === row.part.id;

const getParts = (values: object): PartRow[] => Reflect.get(values, "parts") ?? [];

/**
 * What the person has written or counted, and others meanwhile, too: an error that shows theirs, and `base` as the person
 * has then seen it, so that the next press goes over it. `drafts` are the form as it was sent without an answer, and as
 * it is now; `formKey` tells which thing it edits.
 */
export function findOvertaken<Values extends object>(
  formKey: string,
  base: Partial<Values>,
  drafts: readonly Partial<Values>[],
  theirs: Partial<Values>,
): { base: Partial<Values>; error: Overtaken } | undefined {
  const earlier = sent.get(formKey) ?? [];
  function isOvertaken(field: string, read: (values: object) => unknown): boolean {
    const before = read(base);
    const readDraft = (draft: object) => {
      const customFieldValues = { ...getCustomValues(base), ...getCustomValues(draft) };
      return read({ ...base, ...draft, customFieldValues });
    };
    const own = drafts.map(readDraft);
    const isOther = (value: unknown) => asStored(field, value) !== asStored(field, read(theirs));
    return (
      own.some((value) => value !== before) && [before, ...own, ...earlier.map(readDraft)].every(isOther)
    );
  }
  const fields = Object.entries(theirs).filter(
    ([field, value]) =>
      typeof value === "string" &&
      !PICKED.includes(field) &&
      field in base &&
      isOvertaken(field, (values) => Reflect.get(values, field)),
  );
  const customValues = Object.entries(getCustomValues(theirs)).filter(([id]) =>
    isOvertaken(id, (values) => getCustomValues(values)[id] ?? ""),
  );
  const parts = getParts(theirs).filter((row) =>
    isOvertaken("parts", (values) => getParts(values).find(isSame(row))?.quantityUsed),
  );
  if (fields.length + customValues.length + parts.length === 0) {
    // Another form of the same thing may send other fields.
    sent.set(
      formKey,
      drafts.map((draft) => ({ ...earlier.at(-1), ...draft })),
    );
    return undefined;
  }

  const told = [
    ...fields.map(([, value]) => value),
    ...customValues.map(([, value]) => showStored(value)),
    ...parts.map(({ part, quantityUsed }) => `${part.name}: ${quantityUsed}`),
  ];
  const others = getParts(base).filter((row) => !parts.some(isSame(row)));
  return {
    base: {
      ...base,
      ...Object.fromEntries(fields),
      ...(customValues.length > 0 && {
        customFieldValues: { ...getCustomValues(base), ...Object.fromEntries(customValues) },
      }),
      ...(parts.length > 0 && { parts: [...others, ...parts] }),
    },
    error: new Overtaken(i18n.t("notSavedYet"), [i18n.t("overtaken"), ...told].join("\n\n")),
  };
}
