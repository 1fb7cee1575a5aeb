import { useRef, useState } from "react";
import { showErrorAlert } from "#/data/errors/showErrorAlert";
import type { PartRowDraft } from "#/data/store/workOrderForm";
import { getGenderContextForEntityLabel, useTexts } from "#/i18n/entityLabels";
import { getNumberError, readCount } from "#/i18n/numbers";
import { getPartListPicker } from "#/layouts/parts";
import type { PropsOf } from "#/layouts/screens";
import { navigation } from "#/platform/navigation/navigation";
import { useOrganizationExperimentals } from "#/session/organizationExperimentals";
import { useOrganizationFlags } from "#/session/organizationFlags";
import { FormScrollView } from "#/ui/containers/FormScrollView";
import { Spacer } from "#/ui/containers/Spacer";
import { useIsTakenAway } from "#/ui/hooks/useIsTakenAway";
import { useSubmission } from "#/ui/hooks/useSubmission";
import { useWillUnmount } from "#/ui/hooks/useWillUnmount";
import { PartPlaceholder } from "#/ui/illustrations/placeholders";
import { KeyboardAvoidingWrapper } from "#/ui/inputs/KeyboardAvoidingWrapper";
import { EmptyListIntro } from "#/ui/lists/EmptyListIntro";
import { useNavigationButtonPress } from "#/ui/navigation/useNavigationButtonPress";
import { AddAnotherRow } from "#/ui/rows/AddAnotherRow";
import { PartQuantityRow } from "#/workorders/details/parts/PartQuantityRow";
import { toPartRows } from "#/workorders/shared/form/workOrderParts";

/** Where picked parts get their quantities. Who goes back without "Done" leaves everything as it was. */
export function WorkOrderPartMetadataScreen({
  componentId,
  pickedParts,
  selectedAssetId,
  isRecurringWorkOrder,
  defaultNoCopyPartOnRecurring,
  onChange,
  onDone,
}: PropsOf<"screens.workorder.part.metadata">) {
  const { t, i18n, labels } = useTexts();
  const { barcodeModuleEnabled } = useOrganizationFlags();
  const { partNoCopyRecurring } = useOrganizationExperimentals();
  const [rows, setRows] = useState<PartRowDraft[]>(pickedParts ?? []);
  const isDone = useRef(false);
  const isTakenAway = useIsTakenAway();
  useWillUnmount(() => {
    if (!isDone.current && !isTakenAway()) onChange(null);
  });

  function change(changed: PartRowDraft[]) {
    setRows(changed);
    onChange(changed);
  }
  const { submit } = useSubmission();

  useNavigationButtonPress(
    () => {
      const fault = rows.map((row) => getNumberError(t, row.quantityUsed, readCount)).find(Boolean);
      if (fault) return showErrorAlert(fault);
      void submit(() => {
        isDone.current = true;
        const closed = navigation.pop(componentId);
        onDone(rows);
        return closed;
      });
    },
    componentId,
    "PartMetadataSubmit",
  );

  const addAnother = () =>
    void navigation.push(
      componentId,
      getPartListPicker({
        pickedValues: rows.map(({ part }) => part),
        selectedAssetId,
        canScanBarcode: !!barcodeModuleEnabled,
        onPick: (picked) => change(toPartRows(picked, defaultNoCopyPartOnRecurring, rows)),
      }),
    );

  if (rows.length === 0)
    return (
      <EmptyListIntro
        icon={PartPlaceholder}
        title={t("parts::noPartPicked", labels)}
        callToAction={t("parts::actions.addAPart", { ...labels, part: labels.part.toLowerCase() })}
        onAction={addAnother}
      />
    );
  return (
    <KeyboardAvoidingWrapper>
      <FormScrollView>
        {rows.map((row) => (
          <PartQuantityRow
            key={row.id ?? `new ${row.part.id}`}
            row={row}
            offersOneTime={isRecurringWorkOrder && !!partNoCopyRecurring}
            onChange={(changes) =>
              change(rows.map((other) => (other === row ? { ...other, ...changes } : other)))
            }
            onRemove={() => change(rows.filter((other) => other !== row))}
          />
        ))}
        <Spacer.Small />
        <AddAnotherRow
          label={t("actions.addAnother", { context: getGenderContextForEntityLabel(i18n, "part") })}
          onPress={addAnother}
        />
      </FormScrollView>
    </KeyboardAvoidingWrapper>
  );
}
