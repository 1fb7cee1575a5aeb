import { IFormRowChoiceColor, IFormRowType } from "#/data/schema.generated";
import type { Translate } from "#/i18n/Translate";
import type { ProcedureChoice } from "#/data/store/formTemplateForm";

export enum IInspectionRadioOptionValue {
  PASS = "PASS",
  FLAG = "FLAG",
  FAIL = "FAIL",
}

enum IYesNoNARadioOptionValue {
  YES = "Yes",
  NO = "No",
  NA = "N/A",
}

const { PASS, FLAG, FAIL } = IInspectionRadioOptionValue;
const { YES, NO, NA } = IYesNoNARadioOptionValue;

const inspectionDefaultChoices: ProcedureChoice[] = [
  { label: PASS, color: IFormRowChoiceColor.Success },
  { label: FLAG, color: IFormRowChoiceColor.Warning },
  { label: FAIL, color: IFormRowChoiceColor.Error },
];

const yesNoNaDefaultChoices: ProcedureChoice[] = [{ label: YES }, { label: NO }, { label: NA }];

export const TYPES_WITH_EDITABLE_CHOICES: readonly IFormRowType[] = [
  IFormRowType.Radio,
  IFormRowType.Checklist,
];

export const TYPES_WITH_FIXED_CHOICES: readonly IFormRowType[] = [
  IFormRowType.RadioStandardTest,
  IFormRowType.RadioYesnona,
];

/** Answers that ask for a note and a picture at once. */
export const COMPLETION_INFO_BY_DEFAULT: readonly string[] = [FLAG, FAIL];

export const choiceColors = {
  [IFormRowChoiceColor.Success]: "success",
  [IFormRowChoiceColor.Warning]: "important",
  [IFormRowChoiceColor.Error]: "error",
} as const;

function getDefaultChoicesForType(type: IFormRowType): ProcedureChoice[] | undefined {
  if (TYPES_WITH_EDITABLE_CHOICES.includes(type)) return [{ label: "" }];
  if (type === IFormRowType.RadioStandardTest) return inspectionDefaultChoices;
  return type === IFormRowType.RadioYesnona ? yesNoNaDefaultChoices : undefined;
}

/** The fixed choices of a new field are stored in the language of its author. */
export const getDefaultTranslatedChoicesForType = (t: Translate, type: IFormRowType) =>
  getDefaultChoicesForType(type)?.map((choice) => ({
    ...choice,
    label: translateRadioOptionLabels(t, choice.label),
  }));

const textKeys = new Map<string, "yes" | "no" | "n/a" | "pass" | "flag" | "fail">([
  [YES, "yes"],
  [NO, "no"],
  [NA, "n/a"],
  [PASS, "pass"],
  [FLAG, "flag"],
  [FAIL, "fail"],
]);

export function translateRadioOptionLabels(t: Translate, label: string): string {
  const key = textKeys.get(label);
  return key ? t(`procedures::radioOptions.${key}`) : label;
}

/** An editor ends its choices with an empty one, which is never sent. */
export const getLabelledChoices = (
  choices?: readonly ProcedureChoice[] | null,
): ProcedureChoice[] | undefined =>
  choices?.filter(({ label }) => label).map(({ label, color }) => ({ label, color }));
