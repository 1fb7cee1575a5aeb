import { useDispatch } from "react-redux";
import { getEndpoints } from "#/config/endpoints";
import { showToast } from "#/data/store/toast";
import { useEntityLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import { Clipboard } from "#/platform/clipboard";
import { showAlert } from "#/platform/showAlert";
import { PLANNED } from "#/workorders/shared/statuses";

interface Options {
  id: number;
  status: string;
  onNavigate: () => void;
}

/** What happens when the row of a work order is pressed, and when it is held. */
export function useOpenWorkOrderRow({ id, status, onNavigate }: Options) {
  const { t } = useTranslation();
  const labels = useEntityLabels();
  const dispatch = useDispatch();

  function onPress() {
    if (status !== PLANNED) {
      onNavigate();
      return;
    }
    showAlert("", t("workOrders::alerts.cannotEditPlanned", labels), [
      { text: t("actions.cancel"), style: "cancel" },
      { text: t("workOrders::actions.goToLatest", labels), onPress: onNavigate },
    ]);
  }

  function onLongPress() {
    Clipboard.setString(`${getEndpoints().web}/workorders/${id}`);
    dispatch(showToast({ message: t("workOrders::workOrderLinkCopied", labels) }));
  }

  return { onPress, onLongPress };
}
