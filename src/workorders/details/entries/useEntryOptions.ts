import { useState } from "react";
import { showMutationFailure } from "#/data/errors/showMutationFailure";
import type { MutationRun, OnError } from "#/data/graphql/runSingleMutation";
import type { IWorkOrderStatus } from "#/data/schema.generated";
import { archiveQuestion2, archiveVerb2 } from "#/i18n/archiving";
import { useTranslation } from "#/i18n/i18n";
import { showAlert } from "#/platform/controls/showAlert";
import { useAuthUserRole } from "#/session/AuthUserContext";
import type { BannerRecord } from "#/ui/feedback/Banner";
import { useTellFailure } from "#/ui/feedback/useTellFailure";
import { useActions } from "#/ui/sheets/useActions";
import { canModifyEntries } from "#/workorders/details/entries/canModifyEntries";

interface Entry {
  canEdit?: boolean | null;
  canArchive?: boolean | null;
  archivedAt?: string | null;
}

interface Options<Given> {
  status: IWorkOrderStatus;
  getName: (entry: Given) => string;
  /** The texts of the question's two buttons, given "Delete" or "Restore". */
  getAnswers: (verb: string) => [no: string, yes: string];
  onEdit: (entry: Given) => void;
  archive: (entry: Given, archive: boolean, onError: OnError) => Promise<MutationRun<unknown>>;
}

/** What a tap on a time entry or a cost offers. */
export function useEntryOptions<Given extends Entry>({
  status,
  getName,
  getAnswers,
  onEdit,
  archive,
}: Options<Given>) {
  const { t, i18n } = useTranslation();
  const showActions = useActions();
  const mayModify = canModifyEntries(useAuthUserRole().isAdmin, status);
  const [banner, setBanner] = useState<BannerRecord | null>(null);
  const tellFailure = useTellFailure(setBanner);

  async function send(entry: Given) {
    setBanner(null);
    await archive(entry, !entry.archivedAt, (failure) =>
      failure.refusal ? showMutationFailure(failure) : tellFailure(failure),
    );
  }

  function offer(entry: Given) {
    const isDeleted = !!entry.archivedAt;
    const verb = archiveVerb2(i18n, isDeleted);
    const [no, yes] = getAnswers(verb);
    const confirm = () =>
      showAlert(t("titles.confirm"), archiveQuestion2(i18n, getName(entry), isDeleted), [
        { text: no, style: "cancel" },
        { text: yes, style: isDeleted ? "default" : "destructive", onPress: () => void send(entry) },
      ]);
    showActions([
      entry.canEdit && { text: t("actions.edit"), onPress: () => onEdit(entry) },
      entry.canArchive && { text: verb, isDestructive: true, onPress: confirm },
    ]);
  }

  return {
    banner,
    /** Nothing for an entry that the person can't change. */
    getOnPress: (entry: Given) =>
      mayModify && (entry.canEdit || entry.canArchive) ? () => offer(entry) : undefined,
  };
}
