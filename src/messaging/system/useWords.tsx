import { useTexts } from "#/i18n/entityLabels";
import { useLocalizationInformation } from "#/i18n/useLocalizationInformation";
import { useWorkOrderPriorityLabels } from "#/i18n/useWorkOrderPriorityLabels";
import { getWorkOrderDetails } from "#/layouts/workOrders";
import { getParentWorkOrder, type ThreadMessage } from "#/messaging/shared/ThreadMessage";
import { ScreenLink } from "#/messaging/system/ScreenLink";
import { say, type Words } from "#/messaging/system/wording";

export function useWords(message: ThreadMessage, showParentInfo: boolean, showsInfos: boolean): Words {
  const { i18n, labels } = useTexts();
  const priorityLabels = useWorkOrderPriorityLabels().labels;
  const localization = useLocalizationInformation();

  const word: Words["word"] = (kind) => labels[kind].toLowerCase();
  const workOrder = showParentInfo ? getParentWorkOrder(message) : undefined;
  const link = workOrder && (
    <ScreenLink getLayout={() => getWorkOrderDetails(workOrder.id)}>
      #{workOrder.seqId} {workOrder.title}
    </ScreenLink>
  );

  return {
    message,
    i18n,
    labels,
    word,
    priorityLabels,
    localization,
    link,
    showsInfos,
    serverText: message.content?.text ?? "",
    target: link ?? `this ${word("workOrder")}`,
    ending: link ? say` on ${link}.` : ".",
  };
}
