import { useState } from "react";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { showErrorAlert } from "#/data/errors/showErrorAlert";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { IDownloadFormat } from "#/data/schema.generated";
import { useTranslation } from "#/i18n/i18n";
import { Analytics } from "#/outside/Analytics";
import type { PropsOf } from "#/layouts/screens";
import { FormScrollView } from "#/ui/containers/FormScrollView";
import { BannerContainer } from "#/ui/feedback/BannerContainer";
import { useSubmission } from "#/ui/hooks/useSubmission";
import { openUrl } from "#/ui/links/openUrl";
import { useNavigationButtonPress } from "#/ui/navigation/useNavigationButtonPress";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";
import { DownloadWorkOrderDocument } from "#/workorders/details/export/DownloadWorkOrder.generated";
import {
  type ExportOptions,
  useExportWorkOrderAsPDFOptions,
} from "#/workorders/details/export/exportOptions";
import { ExportWorkOrderAsPDFOptions } from "#/workorders/details/export/ExportWorkOrderAsPDFOptions";
import { sendLast } from "#/workorders/shared/sendLast";

type Props = PropsOf<"screens.workorder.exportaspdf">;

const TAG = "WorkOrderDownload";

export function ExportWorkOrderAsPDFScreen({ componentId, workOrderId }: Props) {
  const { t } = useTranslation();
  const [changes, setChanges] = useState<Partial<ExportOptions>>({});
  const choice = useExportWorkOrderAsPDFOptions("exportToPDF", changes, setChanges);
  const [download] = useZLMutation(DownloadWorkOrderDocument);
  const { submit, submitting } = useSubmission();

  async function exportPdf() {
    const downloadOptions = { format: IDownloadFormat.Pdf };
    choice.remember();
    Analytics.trackMutation("workorder.download", { downloadOptions });
    const input = { workOrderId, downloadOptions, exportOptions: choice.exportOptions };
    const pending = sendLast(workOrderId, choice.exportOptions, () => download({ variables: { input } }));
    const run = await runSingleMutation(pending, {
      requires: "download",
      mayBeCutOff: true,
      delaysNoReport: true,
    });
    if (run.success)
      await openUrl(run.data.download?.url ?? "").catch((error: unknown) =>
        showErrorAlert(logErrorAndGetMessage(error, TAG)),
      );
  }
  useNavigationButtonPress(() => choice.isReady && void submit(exportPdf), componentId, "ExportAsPDF");

  return (
    <StandardQueryHandlerContainer componentId={componentId} {...choice.query}>
      {() =>
        choice.isReady && (
          <BannerContainer banner={submitting ? BannerContainer.makeInfo(t("exporting")) : null}>
            <FormScrollView backgroundColor="backgroundDefault">
              <ExportWorkOrderAsPDFOptions {...choice} />
            </FormScrollView>
          </BannerContainer>
        )
      }
    </StandardQueryHandlerContainer>
  );
}
