import { IUserMessageParentType } from "#/data/schema.generated";
import { useTexts } from "#/i18n/entityLabels";
import { WorkOrderTabs, type WorkOrderTabsProps } from "#/workorders/details/WorkOrderTabs";
import { MessagesContainer } from "#/workorders/shared/MessagesContainer";

interface Props extends WorkOrderTabsProps {
  componentId: string;
  workOrderId: number;
}

export function WorkOrderCommentsTab({ componentId, workOrderId, ...tabs }: Props) {
  const { t, labels } = useTexts();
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
