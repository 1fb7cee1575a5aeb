import { IFormRowChoiceColor } from "#/data/schema.generated";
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

export const inspectionDefaultChoices: readonly ProcedureChoice[] = [
  { label: PASS, color: IFormRowChoiceColor.Success },
  { label: FLAG, color: IFormRowChoiceColor.Warning },
  { label: FAIL, color: IFormRowChoiceColor.Error },
];

export const yesNoNaDefaultChoices: readonly ProcedureChoice[] = [
  { label: YES },
  { label: NO },
  { label: NA },
];

/** Answers that ask for a note and a picture at once. */
export const COMPLETION_INFO_BY_DEFAULT: readonly string[] = [FLAG, FAIL];

export const choiceColors = {
  [IFormRowChoiceColor.Success]: "success",
  [IFormRowChoiceColor.Warning]: "important",
  [IFormRowChoiceColor.Error]: "error",
} as const;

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

/** Also those answers whose choice was renamed or removed since: they count until somebody changes them. */
export const withFormerChoices = (
  choices: readonly ProcedureChoice[] | null | undefined,
  answers: readonly unknown[],
): ProcedureChoice[] => {
  const known = choices ?? [];
  const isFormer = (answer: unknown): answer is string =>
    !!answer && typeof answer === "string" && !known.some(({ label }) => label === answer);
  return [...known, ...answers.filter(isFormer).map((label) => ({ label }))];
};

/** An editor ends its choices with an empty one, which is never sent. */
export const getLabelledChoices = (
  choices?: readonly ProcedureChoice[] | null,
): ProcedureChoice[] | undefined =>
  choices?.filter(({ label }) => label).map(({ label, color }) => ({ label, color }));
