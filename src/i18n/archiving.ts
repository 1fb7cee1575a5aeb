import { getGenderContextForMaybeEntityLabel } from "#/i18n/entityLabels";
import type { I18n } from "#/i18n/i18n";
import { quoteString, quoteString2 } from "#/i18n/quotes";

/*
 * What is archived can be restored; people read "deleted". The functions whose names end in 2 speak the language in use,
 * the others always English.
 */

export const archiveAdjective = (isRestored: boolean): string => (isRestored ? "Restored" : "Deleted");

export const archiveAdjective2 = ({ t }: I18n, isRestored: boolean): string =>
  isRestored ? t("workOrders::status.restored") : t("workOrders::status.deleted");

/** The name of the action that is possible: what is deleted can be restored. */
export const archiveVerb = (isDeleted: boolean): string => (isDeleted ? "Restore" : "Delete");

export const archiveVerb2 = ({ t }: I18n, isDeleted: boolean): string =>
  isDeleted ? t("actions.restore") : t("actions.delete");

export const showArchived = (label: string): string => `Show deleted ${label}`;

interface Notice {
  title: string;
  children: string;
}

export const archivedNotice = (label: string, date: string): Notice => ({
  title: `This ${label.toLocaleLowerCase()} was deleted.`,
  children: `Deleted on ${date}.`,
});

export function archivedNotice2(
  i18n: I18n,
  entityKey: string,
  entityName: string,
  date: string,
  title?: string,
): Notice {
  const context = getGenderContextForMaybeEntityLabel(i18n, entityKey);
  return {
    title: title ?? i18n.t("entityWasDeleted", { context, entityName }),
    children: i18n.t("deletedOn", { date, context: title === undefined ? context : "" }),
  };
}

interface QuestionOptions {
  canRestore?: boolean;
  wrapWithQuotes?: boolean;
}

export function archiveQuestion(
  name: string,
  isDeleted: boolean,
  { canRestore = true, wrapWithQuotes = true }: QuestionOptions = {},
): string {
  const verb = `${canRestore ? "" : "permanently "}${archiveVerb(isDeleted).toLowerCase()}`;
  return `Are you sure you want to ${verb} ${wrapWithQuotes ? quoteString(name) : name}?`;
}

export function archiveQuestion2(
  i18n: I18n,
  name: string,
  isDeleted: boolean,
  { canRestore = true, wrapWithQuotes = true }: QuestionOptions = {},
): string {
  const entityName = wrapWithQuotes ? quoteString2(i18n, name) : name;
  return isDeleted
    ? i18n.t("prompts.askRestore", { entityName })
    : i18n.t("prompts.askDelete", { entityName, context: canRestore ? "" : "permanent" });
}

export const archiveSuccess = (name: string, wasDeleted: boolean): string =>
  `${quoteString(name)} was ${wasDeleted ? "deleted." : "restored!"}`;

export function archiveSuccess2(i18n: I18n, name: string, wasDeleted: boolean): string {
  const entityName = quoteString2(i18n, name);
  return wasDeleted
    ? i18n.t("entityWasDeleted", { entityName })
    : i18n.t("entityWasRestored", { entityName });
}

export const archiveFailure = (name: string, wasDeleted: boolean): string =>
  `${quoteString(name)} could not be ${wasDeleted ? "deleted." : "restored!"}`;
