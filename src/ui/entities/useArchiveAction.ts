import { getNameAndPlace, type PlacedEntity } from "#/data/pickedEntities";
import { archiveQuestion2, archiveVerb2 } from "#/i18n/archiving";
import { useTranslation } from "#/i18n/i18n";
import { showAlert } from "#/platform/controls/showAlert";
import { useSubmission } from "#/ui/hooks/useSubmission";
import type { Action } from "#/ui/sheets/useActions";

interface Archivable extends PlacedEntity {
  archivedAt?: string | null;
  /** Added to the question whether to delete. */
  deletionHint?: string;
}

/**
 * "Delete" or "Restore" among an entity's options. Asks first, sends it once, and tells the person of a failure. Where
 * something else had to work first, and the person knows that it hasn't, `send` resolves to nothing.
 */
export function useArchiveAction(
  { archivedAt, deletionHint, ...entity }: Archivable,
  send: (archive: boolean) => Promise<unknown>,
): Action {
  const { t, i18n } = useTranslation();
  const { submit } = useSubmission();
  const isDeleted = !!archivedAt;
  const question = [archiveQuestion2(i18n, getNameAndPlace(entity), isDeleted), !isDeleted && deletionHint]
    .filter(Boolean)
    .join(" ");

  return {
    text: archiveVerb2(i18n, isDeleted),
    isDestructive: true,
    onPress: () =>
      showAlert(t("titles.confirm"), question, [
        { text: t("actions.no"), style: "cancel" },
        {
          text: t("actions.yes"),
          style: isDeleted ? "default" : "destructive",
          onPress: () => void submit(() => send(!isDeleted)),
        },
      ]),
  };
}
