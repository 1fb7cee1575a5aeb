import { useDispatch } from "react-redux";
import { getEndpoints } from "#/config/endpoints";
import { showToast } from "#/data/store/toast";
import { getLabels } from "#/i18n/entityLabels";
import { i18n } from "#/i18n/i18n";
import { Clipboard } from "#/platform/device/clipboard";
import { showAlert } from "#/platform/controls/showAlert";
import { PLANNED } from "#/workorders/shared/status/statuses";

interface Options {
  id: number;
  status: string;
  onNavigate: () => void;
}

/**
 * What happens when the row of a work order is pressed, and when it is held. Texts are looked up only then, as lists
 * have thousands of rows.
 */
export function useOpenWorkOrderRow({ id, status, onNavigate }: Options) {
  const dispatch = useDispatch();

  function onPress() {
    if (status !== PLANNED) {
      onNavigate();
      return;
    }
    const { t } = i18n;
    const labels = getLabels();
    showAlert("", t("workOrders::alerts.cannotEditPlanned", labels), [
      { text: t("actions.cancel"), style: "cancel" },
      { text: t("workOrders::actions.goToLatest", labels), onPress: onNavigate },
    ]);
  }

  function onLongPress() {
    Clipboard.setString(`${getEndpoints().web}/workorders/${id}`);
    dispatch(showToast({ message: i18n.t("workOrders::workOrderLinkCopied", getLabels()) }));
  }

  return { onPress, onLongPress };
}
