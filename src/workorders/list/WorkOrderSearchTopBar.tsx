import { useDispatch } from "react-redux";
import { updateWorkOrderListQuery, useWorkOrderList } from "#/data/store/workOrderList";
import { useTexts } from "#/i18n/entityLabels";
import { TopBarSearchInput } from "#/workorders/list/TopBarSearchInput";

/** Stands in the title of the tab. The list reads what is typed from the store. */
export function WorkOrderSearchTopBar() {
  const { t, labels } = useTexts();
  const dispatch = useDispatch();
  const { query = "" } = useWorkOrderList();
  return (
    <TopBarSearchInput
      value={query}
      placeholder={t("workOrders::searchWorkOrders", labels)}
      onChangeText={(text) => dispatch(updateWorkOrderListQuery(text))}
    />
  );
}
