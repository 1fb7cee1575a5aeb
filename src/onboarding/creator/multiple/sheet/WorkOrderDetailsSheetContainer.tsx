import { useEffect, useEffectEvent, useState } from "react";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { makeSafePromise } from "#/data/errors/makeSafe";
import { showErrorAlert } from "#/data/errors/showErrorAlert";
import { IUserMessageParentType } from "#/data/schema.generated";
import { useTexts } from "#/i18n/entityLabels";
import { IDETAILS_TAB_SELECTED } from "#/layouts/props/workOrders";
import { SheetDetails } from "#/onboarding/creator/multiple/sheet/SheetDetails";
import { SheetTitleRow } from "#/onboarding/creator/multiple/sheet/SheetTitleRow";
import { useSheetActions } from "#/onboarding/creator/multiple/sheet/useSheetActions";
import { TabSwitcher } from "#/ui/details/TabSwitcher";
import { BottomSheet } from "#/ui/sheets/BottomSheet";
import { BOTTOM_SHEET_HEIGHTS } from "#/ui/sheets/sheetMeasures";
import { MessagesContainer } from "#/workorders/shared/MessagesContainer";
import {
  type DetailedWorkOrder,
  useWorkOrderDetailsQuery,
} from "#/workorders/shared/data/details/useWorkOrderDetailsQuery";
import { WorkOrderDetailsHeader } from "#/workorders/shared/WorkOrderDetailsHeader";

interface Props {
  /** The screen below the sheet, from which other screens are opened. */
  componentId: string;
  workOrderId: number;
  show: boolean;
  onClose: () => void;
  onRefetchParent: () => Promise<unknown>;
}

/** A short form of the work-order details, for somebody who has just created their first work orders. */
export function WorkOrderDetailsSheetContainer({ workOrderId, ...props }: Props) {
  const { data, error, refetch } = useWorkOrderDetailsQuery({ id: workOrderId });
  const workOrder = data?.workOrder;

  // Without work order there is no sheet: the tap on its row must show why, and the next tap tries again.
  const tellFailure = useEffectEvent((failure: Error) => {
    showErrorAlert(logErrorAndGetMessage(failure, "WorkOrderDetailsSheetContainer"));
    props.onClose();
  });
  const failure = workOrder ? undefined : error;
  useEffect(() => {
    if (failure) tellFailure(failure);
  }, [failure]);
  const reload = makeSafePromise("WorkOrderDetailsSheetContainer::Refetch", () => refetch());
  const retry = useEffectEvent(() => failure && void reload());
  useEffect(() => {
    if (props.show) retry();
  }, [props.show]);

  return workOrder ? <Sheet {...props} workOrder={workOrder} onRefetch={reload} /> : null;
}

interface SheetProps extends Omit<Props, "workOrderId"> {
  workOrder: DetailedWorkOrder;
  onRefetch: () => Promise<unknown>;
}

function Sheet({ show, ...options }: SheetProps) {
  const { t, labels } = useTexts();
  const { componentId, workOrder, onClose } = options;
  const actions = useSheetActions(options);
  const [tab, setTab] = useState<number>(IDETAILS_TAB_SELECTED.DETAILS);
  const showsComments = !!workOrder.canSeeComments && tab !== IDETAILS_TAB_SELECTED.DETAILS;

  return (
    <BottomSheet
      show={show}
      label={workOrder.title}
      closeButton={null}
      height={BOTTOM_SHEET_HEIGHTS.MAX}
      enableDynamicHeight={!showsComments}
      enableContentPadding={false}
      closeOnDragDown={!showsComments}
      onClose={onClose}
    >
      {() => (
        <>
          <SheetTitleRow
            seqId={workOrder.seqId}
            onEdit={actions.onEdit}
            onOptions={workOrder.canArchive ? actions.onOptions : undefined}
          />
          <WorkOrderDetailsHeader title={workOrder.title} />
          {workOrder.canSeeComments && (
            <TabSwitcher
              tabs={[
                { title: t("titles.details") },
                { title: t("titles.comments"), badge: workOrder.comments?.unreadCount },
              ]}
              currentTabIndex={tab}
              onTabChange={setTab}
            />
          )}
          {showsComments ? (
            <MessagesContainer
              componentId={componentId}
              parentId={workOrder.id}
              parentType={IUserMessageParentType.WorkOrder}
              noMessagesText={t("work-orders-details::thereAreNoComments", labels)}
            />
          ) : (
            <SheetDetails workOrder={workOrder} actions={actions} />
          )}
        </>
      )}
    </BottomSheet>
  );
}
