import { useState } from "react";
import {
  IDownloadFormat,
  IExportOptionFormFields,
  IReportingPeriodUnit,
  IVerifyUserEmailCampaign,
  IWorkOrderReportingRangeType,
} from "#/data/schema.generated";
import { useIsOffline } from "#/data/store/offlineSettings";
import { formatPeriodAsUTCDatesForServer } from "#/i18n/dates";
import { goToDesktop } from "#/layouts/viewers";
import { getExportData } from "#/layouts/workOrders";
import { Analytics } from "#/outside/Analytics";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentProps } from "#/platform/navigation/types";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { useNavigationButtonPress } from "#/ui/navigation/useNavigationButtonPress";
import { OfflineErrorView } from "#/ui/query/OfflineErrorView";
import { getMonthRange } from "#/workorders/list/export/dateRange";
import { downloadWorkOrderList } from "#/workorders/list/export/downloadWorkOrderList";
import {
  type ExportOptions,
  ExportWorkOrderListOptions,
} from "#/workorders/list/export/ExportWorkOrderListOptions";

const { Completed, Created, DueDate } = IWorkOrderReportingRangeType;

const getDefaultOptions = (): ExportOptions => ({
  dateRange: getMonthRange(new Date()),
  rangeTypes: [Completed, Created, DueDate],
  displayOneWoPerPage: false,
  includeSignatureBlock: true,
  procedureFormat: IExportOptionFormFields.Summary,
});

/** Makes a report of the work orders in a range of dates. */
export function ExportWorkOrderListScreen({ componentId }: ComponentProps) {
  const { organization, user } = useAuthUserRole();
  const isOffline = useIsOffline();
  const [options, setOptions] = useState(getDefaultOptions);

  const showButton = (isExporting: boolean) => {
    const { rightButtons } = getExportData(isExporting).component.options?.topBar ?? {};
    navigation.mergeOptions(componentId, { topBar: { rightButtons } });
  };

  async function exportList() {
    if (!organization || isOffline) return;
    const {
      dateRange: [start, end],
      rangeTypes,
      ...exportOptions
    } = options;
    const period = { from: start.toISOString(), to: end.toISOString(), unit: IReportingPeriodUnit.Daily };
    const variables = {
      organizationIds: [organization.id],
      params: { period: formatPeriodAsUTCDatesForServer(period) },
      exportOptions,
      downloadOptions: { format: IDownloadFormat.Pdf },
      listParams: { periodRangeType: rangeTypes },
    };
    showButton(true);
    Analytics.trackMutation("workorderlist.download", variables);
    await downloadWorkOrderList(variables);
    showButton(false);
  }

  useNavigationButtonPress(() => void exportList(), componentId, "ExportWorkOrderList");

  if (isOffline) return <OfflineErrorView />;
  return (
    <ExportWorkOrderListOptions
      options={options}
      firstDayOfWeek={user?.customizations?.firstDayOfWeek}
      onChange={(changes) => setOptions((before) => ({ ...before, ...changes }))}
      onGoToDesktop={() => {
        const campaign = IVerifyUserEmailCampaign.SendReportingLink;
        Analytics.trackEvent("gotodesktop.openmodal", { campaign });
        void navigation.showModal(goToDesktop(campaign, user?.email ?? ""));
      }}
    />
  );
}
