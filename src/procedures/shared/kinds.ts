import { IFormRowType } from "#/data/schema.generated";
import type { ProcedureChoice } from "#/data/store/formTemplateForm";
import type { Translate } from "#/i18n/Translate";
import type { TextKey } from "#/i18n/texts/textKeys";
import {
  inspectionDefaultChoices,
  translateRadioOptionLabels,
  yesNoNaDefaultChoices,
} from "#/procedures/shared/choices";

interface Answer {
  value?: string | null;
  valueAttachments?: readonly unknown[] | null;
}

interface Kind {
  name: TextKey;
  /** A line on the grid of 24. What has none isn't offered to authors. */
  icon: string | null;
  /** Written by the field's author, or the same in all fields. */
  choices: "editable" | readonly ProcedureChoice[] | null;
  isAnswered: (answer: Answer) => boolean;
}

const isGiven = ({ value, valueAttachments }: Answer) => !!value || !!valueAttachments?.length;
const plain = { choices: null, isAnswered: isGiven };
const drawn = (icon: string) => ({ ...plain, icon });

/**
 * All kinds of fields, in the order in which they are offered. For a new one the compiler also asks how it looks to its
 * author (`FormTemplateFormItemPreview`) and how it is filled in (`FormItemFillRow`).
 */
const kinds = {
  CHECK: { ...drawn("M4 4h16v16H4zM8 12l3 3 5-6"), name: "procedures::options.checkbox" },
  TEXT: { ...drawn("M5 7V5h14v2M12 5v14M9 19h6"), name: "procedures::options.textField" },
  NUMBER: { ...drawn("M10 4 8 20M16 4l-2 16M5 9h15M4 15h15"), name: "procedures::options.numberField" },
  NUMBER_AMOUNT: {
    ...drawn("M3 6h18v12H3zM12 9.5a2.5 2.5 0 1 0 .01 0M6.5 12h.01M17.5 12h.01"),
    name: "procedures::options.amount",
  },
  CHECKLIST: {
    ...drawn("m3 7 2 2 3-4M12 7h9M3 17l2 2 3-4M12 17h9"),
    name: "procedures::options.checklist",
    choices: "editable",
    isAnswered: (answer: Answer) => answer.value !== "[]" && isGiven(answer),
  },
  RADIO: {
    ...drawn("M12 3a9 9 0 1 0 .01 0M12 9a3 3 0 1 0 .01 0"),
    name: "procedures::options.multipleChoice",
    choices: "editable",
  },
  RADIO_STANDARD_TEST: {
    ...drawn("M11 4a7 7 0 1 0 .01 0M16 16l5 5M8 11l2 2 4-4"),
    name: "procedures::options.inspectionCheck",
    choices: inspectionDefaultChoices,
  },
  RADIO_YESNONA: {
    ...drawn("m2 12 3 3 5-6M15 9l6 6M21 9l-6 6"),
    name: "procedures::options.yesNoNa",
    choices: yesNoNaDefaultChoices,
  },
  FILE: {
    ...drawn("M3 5h18v14H3zM3 16l5-5 5 5 3-3 5 4M16 9h.01"),
    name: "procedures::options.pictureFileField",
  },
  FILE_SIGNATURE: {
    ...drawn("M3 20h18M4 15c3-1 6-11 4-11S6 16 9 16s3-5 4-5 0 4 2 4 3-2 5-2"),
    name: "procedures::options.signatureBlock",
  },
  DATE: { ...drawn("M4 6h16v14H4zM4 11h16M8 3v4M16 3v4"), name: "procedures::options.date" },
  METER: { ...drawn("M5 19a9 9 0 1 1 14 0zM12 14l4-5"), name: "meters::meterReading" },
  FILE_IMG: { ...plain, icon: null, name: "procedures::options.pictureFieldLegacy" },
  HEADER: { ...plain, icon: null, name: "unsupported", isAnswered: () => false },
  UNSUPPORTED: { ...plain, icon: null, name: "unsupported" },
} as const satisfies Record<IFormRowType, Kind>;

const types = Object.keys(kinds) as IFormRowType[];

/** Newer versions of the service may send kinds that this one doesn't know. */
export const getKind = (type: IFormRowType) => kinds[type] ?? kinds.UNSUPPORTED;

export const OFFERED_TYPES = types.filter((type) => kinds[type].icon);
export const TYPES_WITH_EDITABLE_CHOICES = types.filter((type) => kinds[type].choices === "editable");

export const hasFixedChoices = (type: IFormRowType): boolean => Array.isArray(getKind(type).choices);

/**
 * The fixed choices of a new field are stored in the language of its author. Those of an inspection keep their names, by
 * which a failure is known: a "FALLO" would ask for no picture and no corrective action. All readers see them translated.
 */
export function getDefaultTranslatedChoicesForType(
  t: Translate,
  type: IFormRowType,
): ProcedureChoice[] | undefined {
  const { choices } = getKind(type);
  if (choices === "editable") return [{ label: "" }];
  return choices?.map(({ label, color }) =>
    color ? { label, color } : { label: translateRadioOptionLabels(t, label) },
  );
}
