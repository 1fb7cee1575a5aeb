/*
 * Gives a work order form the handlers that open its pickers. Each picker starts from the values
 * shown, which combine the draft with its defaults, and its result goes to onChange as a partial
 * draft holding only the fields concerned. Parts take two steps, first the choice and then a
 * screen for the details of each; location and asset are left to useEquipmentPickers.
 */
import { type PickedPart, toPickedUser } from "#/data/pickedEntities";
import type { Held } from "#/data/store/createFormSlice";
import type { PartRowDraft, WorkOrderFormDraft } from "#/data/store/workOrderForm";
import { useTranslation } from "#/i18n/i18n";
import { getTagListMultiPicker } from "#/layouts/categories";
import { getPartListPicker, getWorkOrderPartFormMetadata } from "#/layouts/parts";
import { getAssigneePicker } from "#/layouts/people";
import { getVendorListMultiPicker } from "#/layouts/vendors";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentLayout } from "#/platform/navigation/types";
import { useOrganizationFlags } from "#/session/organizationFlags";
import { useOrganizationPermissions } from "#/session/organizationPermissions";
import { useHasLeft } from "#/ui/hooks/useHasLeft";
import { useEquipmentPickers } from "#/workorders/shared/form/useEquipmentPickers";
import { getShownValues } from "#/workorders/shared/form/getShownValues";
import { toPartRows } from "#/workorders/shared/form/workOrderParts";

interface Options {
  componentId: string;
  /**
   * Its `base` goes to the equipment pickers, which use it to bring back the original asset when
   * its location is picked again.
   */
  form: Held<WorkOrderFormDraft>;
  defaultForm: WorkOrderFormDraft;
  defaultNoCopyPartOnRecurring?: boolean;
  onChange: (changes: WorkOrderFormDraft) => void;
}

/** Handlers for `WorkOrderFormView`: each opens a picker and writes what it returns into the draft. */
export function useWorkOrderPickers({
  componentId,
  form,
  defaultForm,
  defaultNoCopyPartOnRecurring,
  onChange,
}: Options) {
  const { t } = useTranslation();
  const { users } = useOrganizationPermissions();
  const { barcodeModuleEnabled } = useOrganizationFlags();
  const hasLeft = useHasLeft();
  // Handlers read these values as of the last render, so a picker opens with what the person sees.
  const values = getShownValues(form, defaultForm);
  const selectedAssetId = values.asset?.id;
  const backButton = " ";
  const open = (layout: ComponentLayout) => void navigation.push(componentId, layout);

  // Opens the second step for parts already chosen. The work order counts as recurring there only
  // if it has a due date as well as a recurrence.
  function openQuantities(pickedParts: PartRowDraft[]) {
    open(
      getWorkOrderPartFormMetadata({
        pickedParts,
        selectedAssetId,
        defaultNoCopyPartOnRecurring,
        isRecurringWorkOrder: !!values.recurrence && !!values.dueDate,
        // Ignored once hasLeft reports true, so a late change can't write into the draft. When no
        // parts are given, those the screen was opened with are kept.
        onChange: (parts) => !hasLeft() && onChange({ parts: parts ?? pickedParts }),
        // Finishing is written without that check.
        onDone: (parts) => onChange({ parts }),
      }),
    );
  }

  function pickFirstParts(picked: PickedPart[], closed: Promise<void>) {
    const parts = toPartRows(picked, defaultNoCopyPartOnRecurring);
    // Written before the second screen opens, so the choice is in the draft even if the person
    // goes no further.
    onChange({ parts });
    // Waits until the list has closed before opening the next screen on the same component. An
    // empty choice opens nothing.
    if (parts.length > 0) void closed.then(() => openQuantities(parts));
  }

  return {
    ...useEquipmentPickers(componentId, values, onChange, form.base),
    onGoToAssigneePick: () =>
      open(
        getAssigneePicker({
          backButton,
          canInviteMembers: !!users?.invite,
          pickedValues: values.assignees ?? [],
          selectedAssetId,
          selectedLocationId: values.location?.id,
          // The whole list is replaced, so an empty one removes all assignees.
          onPick: (assignees) => onChange({ assignees }),
        }),
      ),
    // Offers people only, one at a time. The choice can be cleared only when the form has no
    // default requester.
    onGoToRequesterPick: () =>
      open(
        getAssigneePicker({
          backButton,
          label: t("componentLabels.requestedBy"),
          includeTeams: false,
          allowRequesters: true,
          singleOnly: true,
          canClearSelection: !defaultForm.requester,
          pickedValues: values.requester ? [toPickedUser(values.requester)] : [],
          onPick([requester]) {
            // Anything picked that isn't a user is ignored. Clearing writes null rather than
            // undefined, and the default is checked here again, not just in the picker.
            if (requester?.__typename === "User") onChange({ requester });
            else if (!requester && !defaultForm.requester) onChange({ requester: null });
          },
        }),
      ),
    onGoToTagPick: () =>
      open(
        getTagListMultiPicker({
          backButton,
          pickedValues: values.selectedTags ?? [],
          onPick: (selectedTags) => onChange({ selectedTags }),
        }),
      ),
    onGoToVendorPick: () =>
      open(
        getVendorListMultiPicker({
          backButton,
          pickedValues: values.vendors ?? [],
          onPick: (vendors) => onChange({ vendors }),
        }),
      ),
    onGoToPartPick() {
      // Once there are parts, this goes straight to their details. The list opens only for a first
      // choice, which is why it starts with nothing picked.
      if (values.parts?.length) openQuantities(values.parts);
      else
        open(
          getPartListPicker({
            selectedAssetId,
            pickedValues: [],
            canScanBarcode: !!barcodeModuleEnabled,
            onPick: pickFirstParts,
          }),
        );
    },
  };
}
