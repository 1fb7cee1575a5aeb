import { useState } from "react";
import { sendInTurn } from "#/data/graphql/late/sendInTurn";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { IWorkOrderStatus } from "#/data/schema.generated";
import { getFormKey } from "#/data/store/createFormSlice";
import { getOtherForms } from "#/data/store/otherForm";
import { type PartRowDraft, workOrderForm } from "#/data/store/workOrderForm";
import { useTranslation } from "#/i18n/i18n";
import { makeGoToEditButton } from "#/layouts/buttons";
import { getPartDetails, getPartListPicker, getWorkOrderPartFormMetadata } from "#/layouts/parts";
import type { PropsOf } from "#/layouts/screens";
import { getOfflineCacheBanner } from "#/offline/shared/getOfflineCacheBanner";
import { useWorkOrderDetailsWithOfflineSupport } from "#/offline/shared/useWorkOrderDetailsWithOfflineSupport";
import { navigation } from "#/platform/navigation/navigation";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { useOrganizationExperimentals } from "#/session/organizationExperimentals";
import { useOrganizationFlags } from "#/session/organizationFlags";
import { Banner, type BannerRecord } from "#/ui/feedback/Banner";
import { BannerContainer } from "#/ui/feedback/BannerContainer";
import { findOvertaken } from "#/ui/entities/findOvertaken";
import { refuseDeleted } from "#/ui/entities/refuseDeleted";
import { refuseInStatus } from "#/ui/entities/refuseInStatus";
import { mergeAfterAttempts } from "#/ui/entities/mergeChanges";
import { useDraft } from "#/ui/entities/useDraft";
import { askAboutDraft } from "#/ui/feedback/askAboutDraft";
import { useDidMount } from "#/ui/hooks/useDidMount";
import { useSubmission } from "#/ui/hooks/useSubmission";
import { DynamicNavigationButtons } from "#/ui/navigation/DynamicNavigationButtons";
import { ProvideDynamicNavigationButton } from "#/ui/navigation/ProvideDynamicNavigationButton";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";
import { WorkOrderDetailsPartsList } from "#/workorders/details/parts/WorkOrderDetailsPartsList";
import type { DetailedWorkOrder } from "#/workorders/shared/data/details/useWorkOrderDetailsQuery";
import { useEditWorkOrderMutation } from "#/workorders/shared/form/useEditWorkOrderMutation";
import {
  getWorkOrderFormParts,
  getWorkOrderPartsForGraphql,
  toPartRows,
} from "#/workorders/shared/form/workOrderParts";
import { getPartsEditId } from "#/workorders/shared/partsEdit";

type Props = PropsOf<"screens.workorder.details.parts">;

export function WorkOrderDetailsPartsContainer({ workOrderId, ...props }: Props) {
  const organizationId = useAuthUserRole().organization?.id ?? 0;
  const {
    workOrderData: workOrder,
    isOffline,
    loading,
    error,
    refetch,
  } = useWorkOrderDetailsWithOfflineSupport({ workOrderId, organizationId }, { fetchPolicy: "cache-first" });
  return (
    <StandardQueryHandlerContainer
      componentId={props.componentId}
      loading={loading}
      error={error}
      refetch={refetch}
    >
      {() =>
        workOrder && <PartsUsed {...props} workOrder={workOrder} isOffline={isOffline} refetch={refetch} />
      }
    </StandardQueryHandlerContainer>
  );
}

interface PartsEdit {
  rows: PartRowDraft[];
  /** What the person began with. */
  stored: PartRowDraft[];
  /** What was sent, each time without an answer. */
  attempts?: PartRowDraft[][];
}

interface PartsUsedProps extends Omit<Props, "workOrderId"> {
  workOrder: DetailedWorkOrder;
  isOffline: boolean;
  refetch: ReturnType<typeof useWorkOrderDetailsWithOfflineSupport>["refetch"];
}

function PartsUsed({ componentId, assetId, workOrder, isOffline, refetch }: PartsUsedProps) {
  const { t } = useTranslation();
  const { barcodeModuleEnabled } = useOrganizationFlags();
  const defaultNoCopyPartOnRecurring = useOrganizationExperimentals().partNoCopyRecurring || undefined;
  const editWorkOrder = useEditWorkOrderMutation();
  const [banner, setBanner] = useState<BannerRecord | null>(null);
  const { submit, submitting } = useSubmission();
  const partsEditId = getPartsEditId(workOrder.id);
  const { form, onChangeForm, saveDraft } = useDraft(getOtherForms<PartsEdit>(), partsEditId, {
    // Without a connection it can't be sent, so it waits for the next visit.
    outlivesForm: isOffline,
    onUnfinished: (startOver) => isOffline || askAboutDraft(startOver, { onContinue: resume }),
  });
  // While a change is being saved the stored list is out of date: an edit of it would undo that change.
  const canEdit = !isOffline && workOrder.canChangeParts && !submitting;

  /** Opens the parts' quantities. Without any parts, some are picked first. */
  function edit(pickedParts: PartRowDraft[], stored: PartRowDraft[], attempts: PartRowDraft[][] = []): void {
    const isChanged = pickedParts !== stored;
    if (isChanged) onChangeForm({ rows: pickedParts, stored });
    const isRecurringWorkOrder = !!workOrder.recurrence && !!workOrder.dueDate;
    const layout =
      isChanged || stored.length > 0
        ? getWorkOrderPartFormMetadata({
            pickedParts,
            isRecurringWorkOrder,
            defaultNoCopyPartOnRecurring,
            onChange(rows) {
              // Where saving failed, people can only go back: the parts then wait for the next visit.
              if (rows || attempts.length === 0) onChangeForm(rows && { rows, stored });
            },
            // "Done" waits for it: a work order that is done takes no parts.
            onDone: (rows) =>
              void submit(() => sendInTurn(partsEditId, () => update(rows, stored, attempts))),
          })
        : getPartListPicker({
            selectedAssetId: assetId,
            canScanBarcode: !!barcodeModuleEnabled,
            onPick: (parts, closed) =>
              void closed.then(
                () => parts.length > 0 && edit(toPartRows(parts, defaultNoCopyPartOnRecurring), stored),
              ),
          });
    void navigation.push(componentId, layout);
  }

  /** Whoever left while it was being saved goes on where it failed. */
  function resume(): void {
    edit(form.rows ?? [], form.stored ?? [], form.attempts);
  }

  async function update(
    rows: PartRowDraft[],
    stored: PartRowDraft[],
    attempts: PartRowDraft[][],
  ): Promise<void> {
    let seen = stored;
    // The work order's form saves parts, too.
    const formKey = getFormKey(workOrderForm, workOrder.id);
    async function send({ after }: { after?: Promise<unknown> }) {
      // The list is sent whole: it would delete a part that is still being saved.
      await after;
      const { data, error } = await refetch();
      const read = getWorkOrderFormParts(data?.workOrder?.parts);
      if (!read && error) throw error;
      const { title, status, archivedAt, canChangeParts } = data?.workOrder ?? workOrder;
      if (archivedAt) return refuseDeleted(title);
      if (status === IWorkOrderStatus.Done && !canChangeParts)
        return refuseInStatus(title, t("workOrders::status.done"));
      const latest = { parts: read ?? stored };
      const [base, sent, mine] = [{ parts: stored }, attempts.map((parts) => ({ parts })), { parts: rows }];
      const overtaken = findOvertaken(formKey, base, [...sent, mine], latest);
      if (overtaken) {
        seen = overtaken.base.parts ?? stored;
        return { error: overtaken.error };
      }
      const { parts } = mergeAfterAttempts(base, sent, mine, latest);
      const partsUsed = getWorkOrderPartsForGraphql(parts);
      return editWorkOrder({ variables: { input: { workOrderId: workOrder.id, workOrder: { partsUsed } } } });
    }

    setBanner(BannerContainer.makeInfo(t("updating")));
    const withThis = [...attempts, rows];
    onChangeForm({ rows, stored, attempts: withThis });
    const saved = await saveDraft(runSingleMutation(sendInTurn(formKey, send)));
    setBanner(saved ? BannerContainer.makeSuccess(t("updatedSuccessfully")) : null);
    if (saved) onChangeForm(null);
    else edit(rows, seen, withThis);
  }

  function editStored() {
    if (form.rows) return resume();
    const stored = getWorkOrderFormParts(workOrder.parts) ?? [];
    edit(stored, stored);
  }
  useDidMount(() => {
    if (canEdit && workOrder.parts?.length === 0 && !form.rows) editStored();
  });

  return (
    <ProvideDynamicNavigationButton
      componentId={componentId}
      id="GoToEditParts"
      makeButton={makeGoToEditButton}
      show={canEdit}
      onPress={editStored}
    >
      <DynamicNavigationButtons componentId={componentId} />
      {isOffline && <Banner banner={getOfflineCacheBanner(t)} />}
      <BannerContainer banner={isOffline ? null : banner}>
        <WorkOrderDetailsPartsList
          parts={workOrder.parts ?? []}
          onAdd={canEdit ? editStored : undefined}
          onPressPart={(id) => void navigation.push(componentId, getPartDetails(id))}
        />
      </BannerContainer>
    </ProvideDynamicNavigationButton>
  );
}
