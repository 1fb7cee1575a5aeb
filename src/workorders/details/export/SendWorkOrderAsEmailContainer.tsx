import { useEffect, useState } from "react";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { IDownloadFormat } from "#/data/schema.generated";
import { getOtherForms } from "#/data/store/otherForm";
import { useTexts } from "#/i18n/entityLabels";
import { makeButton } from "#/layouts/buttons";
import type { PropsOf } from "#/layouts/screens";
import { navigation } from "#/platform/navigation/navigation";
import { useDraft } from "#/ui/entities/useDraft";
import { askAboutDraft } from "#/ui/feedback/askAboutDraft";
import type { BannerRecord } from "#/ui/feedback/Banner";
import { BannerContainer } from "#/ui/feedback/BannerContainer";
import { useTellFailure } from "#/ui/feedback/useTellFailure";
import { useSubmission } from "#/ui/hooks/useSubmission";
import { naturalSortString } from "#/ui/lists/sorting";
import { useNavigationButtonPress } from "#/ui/navigation/useNavigationButtonPress";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";
import {
  type ExportOptions,
  useExportWorkOrderAsPDFOptions,
} from "#/workorders/details/export/exportOptions";
import { SendWorkOrderAsEmailDocument } from "#/workorders/details/export/SendWorkOrderAsEmail.generated";
import { SendWorkOrderAsEmailQueryDocument } from "#/workorders/details/export/SendWorkOrderAsEmailQuery.generated";
import { SendWorkOrderAsEmailView } from "#/workorders/details/export/SendWorkOrderAsEmailView";
import { sendLast } from "#/workorders/shared/sendLast";

type Props = PropsOf<"screens.workorder.sendtovendors">;

const TEXTS = "workOrders::sendWorkOrderAsEmail";

export function SendWorkOrderAsEmailContainer({ componentId, workOrderId, defaultVendors }: Props) {
  const { t, labels } = useTexts();
  const { data, loading, error, refetch } = useZLQuery(SendWorkOrderAsEmailQueryDocument);
  const [mutate] = useZLMutation(SendWorkOrderAsEmailDocument);
  const { submitting, submit } = useSubmission();
  const [banner, setBanner] = useState<BannerRecord | null>(null);
  const tellFailure = useTellFailure(setBanner);
  const { form, onChangeForm, settle, saveDraft } = useDraft(
    getOtherForms<{ customMessage: string; tickedIds: number[]; exportOptions: Partial<ExportOptions> }>(),
    `mail-${workOrderId}`,
    { onUnfinished: askWhetherToGoOn },
  );
  const { customMessage = "", tickedIds = defaultVendors } = form;
  const choice = useExportWorkOrderAsPDFOptions("emailToVendors", form.exportOptions ?? {}, (exportOptions) =>
    onChangeForm({ exportOptions }),
  );

  // The work order may still name deleted ones.
  const vendors = (data?.me?.organization?.vendors ?? []).filter(({ archivedAt }) => !archivedAt);
  const reachable = vendors.filter(({ emails }) => emails.length > 0);
  const selected = reachable.filter(({ id }) => tickedIds.includes(id));
  const isOwn = ({ id }: { id: number }) => Number(defaultVendors.includes(id));

  /** If the app ended before the answer came, nobody has told the person that the mail may be with the vendors. */
  function askWhetherToGoOn(discard: () => void): void {
    askAboutDraft(discard, form.attempt ? { question: t(`${TEXTS}.mayBeSent`, labels) } : {});
  }

  async function send() {
    const emails = selected.flatMap((vendor) => vendor.emails);
    choice.remember();
    if (emails.length === 0)
      return setBanner(BannerContainer.makeError(t(`${TEXTS}.noVendorErrorBanner`, labels)));

    setBanner(BannerContainer.makeInfo(t(`${TEXTS}.sendingBanner`)));
    const input = {
      workOrderId,
      downloadOptions: { format: IDownloadFormat.Pdf },
      emails,
      customMessage,
      exportOptions: choice.exportOptions,
    };
    onChangeForm({ tickedIds });
    const pending = sendLast(workOrderId, choice.exportOptions, () => {
      onChangeForm({ attempt: true });
      return mutate({ variables: { input } });
    });
    const sent = await saveDraft(
      runSingleMutation(pending, {
        delaysNoReport: true,
        // Nobody can ask the service whether the mail has gone out.
        onError({ errorMessage, isUnanswered }) {
          onChangeForm({ attempt: isUnanswered });
          tellFailure({
            errorMessage: isUnanswered ? `${t(`${TEXTS}.mayBeSent`, labels)}\n${errorMessage}` : errorMessage,
          });
        },
      }),
    );
    if (!sent) return;
    // Making the PDF takes a while: the person may have begun the next mail, or left.
    onChangeForm(({ customMessage: typed, tickedIds: ticked = tickedIds }) => ({
      customMessage: typed === form.customMessage ? "" : typed,
      tickedIds: ticked.filter((id) => !tickedIds.includes(id)),
      attempt: undefined,
    }));
    // The options stay for the next mail, but are nothing unsaved.
    settle();
    setBanner(BannerContainer.makeSuccess(t(`${TEXTS}.sentBanner`, labels)));
  }
  useNavigationButtonPress(
    () => choice.isReady && data?.me?.email && void submit(send),
    componentId,
    "SendToVendor",
  );
  // The next mail would be dropped while this one is under way, whose success would pass for that of both.
  useEffect(() => {
    const button = makeButton("SendToVendor", { text: t("actions.send"), enabled: !submitting });
    navigation.mergeOptions(componentId, { topBar: { rightButtons: [button] } });
  }, [componentId, submitting, t]);

  return (
    <StandardQueryHandlerContainer
      componentId={componentId}
      loading={loading || choice.query.loading}
      error={error ?? choice.query.error}
      refetch={() => Promise.all([refetch(), choice.query.refetch()])}
    >
      {() =>
        choice.isReady &&
        data?.me && (
          <BannerContainer banner={banner}>
            <SendWorkOrderAsEmailView
              hasEmail={!!data.me.email}
              choice={choice}
              vendors={reachable.toSorted((a, b) => isOwn(b) - isOwn(a) || naturalSortString(a.name, b.name))}
              vendorsWithoutEmail={vendors.filter(({ emails }) => emails.length === 0)}
              selectedIds={selected.map(({ id }) => id)}
              customMessage={customMessage}
              onChangeMessage={(text) => {
                // If the app ends, the next one doesn't know the options of the last mail, with which this one began.
                onChangeForm({ customMessage: text, tickedIds, exportOptions: choice.exportOptions });
                setBanner(null);
              }}
              onToggleVendor={(id) => {
                onChangeForm(({ tickedIds: held = defaultVendors }) => ({
                  tickedIds: held.includes(id) ? held.filter((other) => other !== id) : [...held, id],
                }));
                setBanner(null);
              }}
            />
          </BannerContainer>
        )
      }
    </StandardQueryHandlerContainer>
  );
}
