import { extractGraphqlErrors } from "#/data/errors/graphqlErrors";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { showErrorAlert } from "#/data/errors/showErrorAlert";
import { getGraphQLClient } from "#/data/graphql/client";
import { getCurrentOrganizationId } from "#/data/graphql/currentOrganization";
import { waitForChanges } from "#/data/graphql/runSingleMutation";
import { store } from "#/data/store/store";
import { i18n } from "#/i18n/i18n";
import { syncQuietly } from "#/offline/shared/syncQuietly";
import { waitForUploads } from "#/ui/attachments/uploading/uploads";
import { openUrl } from "#/ui/links/openUrl";
import {
  DownloadReportingWorkOrderListQueryDocument,
  type IDownloadReportingWorkOrderListQueryVariables,
} from "#/workorders/list/export/DownloadReportingWorkOrderListQuery.generated";

/** In milliseconds: a long report takes the service more than the usual minute. */
const LONGEST_WAIT = 120_000;

/** Has the service make the report and opens it. Tells the person where that fails. */
export async function downloadWorkOrderList(
  variables: IDownloadReportingWorkOrderListQueryVariables,
): Promise<void> {
  // The service makes the report from what it has.
  const organizationId = getCurrentOrganizationId() ?? 0;
  const unsentIds = Object.keys(store.getState().offlineData.pendingData[organizationId] ?? {});
  await Promise.all(unsentIds.map((id) => syncQuietly(organizationId, Number(id))));
  if (!(await waitForChanges({ isReport: true, uploads: waitForUploads() })))
    return showErrorAlert([i18n.t("notSavedYet")]);
  try {
    const client = await getGraphQLClient();
    const query = DownloadReportingWorkOrderListQueryDocument;
    const { data } = await client.query({
      query,
      variables,
      fetchPolicy: "network-only",
      context: { fetchOptions: { limit: LONGEST_WAIT } },
    });
    const result = data.reporting?.workOrder?.list?.download;
    const url = result?.success && result.download?.url;
    if (url) await openUrl(url);
    else showErrorAlert(extractGraphqlErrors(result?.errors));
  } catch (error) {
    showErrorAlert(logErrorAndGetMessage(error, "WorkOrderListDownload"));
  }
}
