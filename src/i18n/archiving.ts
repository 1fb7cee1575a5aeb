import { getGenderContextForMaybeEntityLabel } from "#/i18n/entityLabels";
import type { I18n } from "#/i18n/i18n";
import { quoteString2 } from "#/i18n/quotes";

// What is archived can be restored; people read "deleted".

/** The name of the action that is possible. */
export const archiveVerb2 = ({ t }: I18n, isDeleted: boolean): string =>
  isDeleted ? t("actions.restore") : t("actions.delete");

/** `entityName` is the organization's word for its kind. */
export const describeDeletion2 = (i18n: I18n, entityKey: string, entityName: string): string =>
  i18n.t("entityWasDeleted", { context: getGenderContextForMaybeEntityLabel(i18n, entityKey), entityName });

interface Notice {
  title: string;
  children: string;
}

export function archivedNotice2(
  i18n: I18n,
  entityKey: string,
  entityName: string,
  date: string,
  title?: string,
): Notice {
  const context = getGenderContextForMaybeEntityLabel(i18n, entityKey);
  return {
    title: title ?? describeDeletion2(i18n, entityKey, entityName),
    children: i18n.t("deletedOn", { date, context: title === undefined ? context : "" }),
  };
}

export function archiveQuestion2(i18n: I18n, name: string, isDeleted: boolean): string {
  const entityName = quoteString2(i18n, name);
  return isDeleted
    ? i18n.t("prompts.askRestore", { entityName })
    : i18n.t("prompts.askDelete", { entityName });
}

export function archiveSuccess2(i18n: I18n, name: string, wasDeleted: boolean): string {
  const entityName = quoteString2(i18n, name);
  return wasDeleted
    ? i18n.t("entityWasDeleted", { entityName })
    : i18n.t("entityWasRestored", { entityName });
}
