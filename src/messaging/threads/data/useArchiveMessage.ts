import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { type IUserMessageParentInput, IUserMessageParentType } from "#/data/schema.generated";
import { useTranslation } from "#/i18n/i18n";
import { getFullName } from "#/i18n/names";
import type { ThreadMessage } from "#/messaging/shared/ThreadMessage";
import { ArchiveUserMessageDocument } from "#/messaging/threads/data/ArchiveUserMessage.generated";
import { renewCopy } from "#/offline/shared/renewCopy";
import { showAlert } from "#/platform/controls/showAlert";
import { useAuthUserRole } from "#/session/AuthUserContext";

/** Asks, and then deletes a message for good. */
export function useArchiveMessage(parent: IUserMessageParentInput) {
  const { t } = useTranslation();
  const { user, organization } = useAuthUserRole();
  const [archiveMessage] = useZLMutation(ArchiveUserMessageDocument);

  function getName({ author }: ThreadMessage) {
    if (!author) return t("conversations::message.thisMessage");
    return author.id === user?.id
      ? t("conversations::message.yourMessage")
      : t("conversations::message.authorsMessage", { authorName: getFullName(author) });
  }

  const archive = (messageId: number) =>
    runSingleMutation(archiveMessage({ variables: { messageId, parent, archive: true } }), {
      onSuccess() {
        if (organization && parent.type === IUserMessageParentType.WorkOrder)
          void renewCopy({ organizationId: organization.id, workOrderId: parent.id });
      },
    });

  return (message: ThreadMessage) =>
    showAlert(
      t("titles.confirm"),
      t("prompts.askDelete", { context: "permanent", entityName: getName(message) }),
      [
        { text: t("actions.no"), style: "cancel" },
        { text: t("actions.yes"), style: "destructive", onPress: () => void archive(message.id) },
      ],
    );
}
