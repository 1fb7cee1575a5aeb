import { Overtaken } from "#/data/errors/errorKinds";
import { showStored } from "#/i18n/dates";
import { i18n } from "#/i18n/i18n";
import { readNumber } from "#/i18n/numbers";

/** What costs somebody work: these texts can't be merged, and the figures were counted or read. */
const TEXTS = ["name", "title", "label", "description", "address", "area"];
const WRITTEN = [...TEXTS, "availableQuantity", "unitCost", "cost", "duration", "value"];

/** The service drops the blank that a phone's keyboard leaves after a suggested word, and stores "1,200" as 1200. */
const asStored = (text: unknown) => readNumber(String(text)) ?? String(text).trim();

/** What was written here. A form that was left and opened again must not take it for somebody else's. */
const ownTexts = new Set<unknown>();

interface PartRow {
  part: { id: number; name: string };
  quantityUsed: string;
}

const isSame = (row: PartRow) => (other: PartRow) => other.part.id === row.part.id;

const getParts = (values: object): PartRow[] => Reflect.get(values, "parts") ?? [];

/** By the id of the field. A draft holds only those that the person has touched. */
const getCustomValues = (values: object): Record<string, string> =>
  Reflect.get(values, "customFieldValues") ?? {};

/**
 * What the person has written or counted, and others meanwhile, too: an error that shows theirs, and `base` as the person
 * has then seen it, so that the next press goes over it. `drafts` are the form as it was sent without an answer, and as
 * it is now.
 */
export function findOvertaken<Values extends object>(
  base: Partial<Values>,
  drafts: readonly Partial<Values>[],
  theirs: Partial<Values>,
): { base: Partial<Values>; error: Overtaken } | undefined {
  function isOvertaken(read: (values: object) => unknown): boolean {
    const before = read(base);
    const own = drafts.map((draft) => {
      const customFieldValues = { ...getCustomValues(base), ...getCustomValues(draft) };
      return read({ ...base, ...draft, customFieldValues });
    });
    const isOther = (value: unknown) => asStored(value) !== asStored(read(theirs));
    return own.some((value) => value !== before) && [before, ...own].every(isOther);
  }
  const fields = Object.entries(theirs).filter(
    ([field, value]) =>
      WRITTEN.includes(field) &&
      field in base &&
      !ownTexts.has(asStored(value)) &&
      isOvertaken((values) => Reflect.get(values, field)),
  );
  const customValues = Object.entries(getCustomValues(theirs)).filter(([id]) =>
    isOvertaken((values) => getCustomValues(values)[id] ?? ""),
  );
  const parts = getParts(theirs).filter((row) =>
    isOvertaken((values) => getParts(values).find(isSame(row))?.quantityUsed),
  );
  if (fields.length + customValues.length + parts.length === 0) {
    for (const draft of drafts) for (const field of TEXTS) ownTexts.add(asStored(Reflect.get(draft, field)));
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
