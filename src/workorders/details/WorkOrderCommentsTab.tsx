import { IUserMessageParentType } from "#/data/schema.generated";
import { useEntityLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import { WorkOrderTabs, type WorkOrderTabsProps } from "#/workorders/details/WorkOrderTabs";
import { MessagesContainer } from "#/workorders/shared/MessagesContainer";

interface Props extends WorkOrderTabsProps {
  componentId: string;
  workOrderId: number;
}

export function WorkOrderCommentsTab({ componentId, workOrderId, ...tabs }: Props) {
  const { t } = useTranslation();
  const labels = useEntityLabels();
  return (
    <>
      <WorkOrderTabs {...tabs} />
      <MessagesContainer
        componentId={componentId}
        parentId={workOrderId}
        parentType={IUserMessageParentType.WorkOrder}
        noMessagesText={t("work-orders-details::thereAreNoComments", labels)}
      />
    </>
  );
}
