/*
 * Gathers what can be done with a meter into menu options, and returns the work order handler and
 * the copying flag beside them for the parts of the screen outside the menu. Copying and archiving
 * send mutations that also update the cached meter lists; editing and creating a work order lead
 * to other screens. Copying takes the longest path: it waits for what the meter's form has sent,
 * goes through `createOnce`, and then opens the new meter.
 */
import { createOnce } from "#/data/graphql/late/createOnce";
import { whenAnswered } from "#/data/graphql/late/sendInTurn";
import { useSentNote } from "#/data/graphql/late/useSentNote";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { IFormRowType } from "#/data/schema.generated";
import { getFormKey } from "#/data/store/createFormSlice";
import { meterForm } from "#/data/store/meterForm";
import { useTexts } from "#/i18n/entityLabels";
import { quoteString2 } from "#/i18n/quotes";
import { getEditMeter, getMeterDetails } from "#/layouts/meters";
import { getCreateWorkOrder } from "#/layouts/workOrders";
import { ArchiveMeterDocument } from "#/meters/details/ArchiveMeter.generated";
import { CopyMeterDocument } from "#/meters/details/CopyMeter.generated";
import type { Meter } from "#/meters/details/Meter";
import { isIoTDevice } from "#/meters/measurementTypes";
import { findMeters } from "#/meters/list/findMeters";
import { updateMeterLists } from "#/meters/list/updateMeterLists";
import { navigation } from "#/platform/navigation/navigation";
import { useOrganizationPermissions } from "#/session/organizationPermissions";
import { useArchiveAction } from "#/ui/entities/useArchiveAction";
import { useNewWorkOrderAction } from "#/ui/entities/useNewWorkOrderAction";
import { useSubmission } from "#/ui/hooks/useSubmission";
import type { MaybeAction } from "#/ui/sheets/useActions";

/**
 * Each level above the id may be missing, as the type has to fit both the service's answer and one
 * that `toAnswer` builds around a meter.
 */
interface Copied {
  data?: { copyMeter?: { meter?: { id: number } | null } | null };
}

/** The actions that the person's rights allow: the menu's, and the one that creates a work order. */
export function useMeterActions(componentId: string, meter: Meter) {
  const { t, i18n, labels } = useTexts();
  const permissions = useOrganizationPermissions();
  const copying = useSubmission({ locksScreen: true });
  const note = useSentNote();
  const { id, name, unit, asset, location } = meter;

  const [copyMeter] = useZLMutation(CopyMeterDocument, {
    // An answer without a meter passes undefined on to the lists, and the same holds for archiving
    // below.
    update: (cache, { data }) => updateMeterLists(cache, data?.copyMeter?.meter),
  });
  const [archiveMeter] = useZLMutation(ArchiveMeterDocument, {
    update: (cache, { data }) => updateMeterLists(cache, data?.archiveMeter?.meter),
  });
  const archiveAction = useArchiveAction(meter, (archive) =>
    runSingleMutation(archiveMeter({ variables: { meterId: id, archive } })),
  );

  // The order matters: a copy sent ahead of an edit still on its way would carry the old values.
  // The screen of the copy opens only after success with a meter in the answer; otherwise the
  // person stays on the original.
  async function copy() {
    // The service copies what it has by then.
    await whenAnswered(getFormKey(meterForm, id));
    const pending = createOnce(
      note,
      { id },
      {
        // The service names the copy after the original.
        findAlike: (_, errand) => findMeters(name, errand),
        // The declared return type is the loose `Copied`, so that this answer and the one from
        // `toAnswer` share one shape.
        send: (): Promise<Copied> => copyMeter({ variables: { id } }),
        // This `meter` is the one that `createOnce` hands in and hides the hook's own `meter`. It
        // is put after the spread, so it wins over a field of that name in the outcome.
        toAnswer: (outcome, meter) => ({ data: { copyMeter: { ...outcome, meter } } }),
      },
    );
    const run = await runSingleMutation(pending, { requires: "meter" });
    if (run.success && run.data.meter) await navigation.push(componentId, getMeterDetails(run.data.meter.id));
  }

  /** The form of a new work order whose procedure has a single field, for a reading of this meter. */
  function getWorkOrderLayout() {
    // For meter 7 the field's local id is `meter-7`, which can't clash because the form has no
    // other field. Asset and location go in twice: with the meter inside the field, and as
    // defaults of the work order itself.
    const label = t("meters::submitMeter", { unit: unit ?? "", name });
    const form = {
      title: t("meters::meterReadingTitle", { ...labels, name: quoteString2(i18n, name) }),
      formItems: [
        {
          localId: `meter-${id}`,
          type: IFormRowType.Meter,
          label,
          meter: { id, name, unit, asset, location },
        },
      ],
    };
    return getCreateWorkOrder({ defaultData: { form, asset, location } });
  }
  const newWorkOrderAction = useNewWorkOrderAction(componentId, getWorkOrderLayout);
  // Hooks must run on every render, so the action is made for IoT devices too and dropped here,
  // instead of the call above being made conditional.
  const workOrderAction = isIoTDevice(meter) ? undefined : newWorkOrderAction;
  // Actions that the person has no right to stay in the array as false or undefined, which
  // `MaybeAction` admits, so readers of the array must skip them. In the last entry `text` follows
  // the spread: the action's own text becomes the verb inside a longer label.
  const options: MaybeAction[] = [
    workOrderAction,
    meter.canEdit && {
      text: `${t("actions.edit")} ${labels.meter}`,
      onPress: () => void navigation.push(componentId, getEditMeter(id)),
    },
    permissions.meters?.create && {
      text: t("meters::copyToNewMeter", labels),
      onPress: () => void copying.submit(copy),
    },
    meter.canArchive && {
      ...archiveAction,
      text: t("meters::canArchiveMeter", { ...labels, verb: archiveAction.text }),
    },
  ];
  // The handler is undefined whenever the menu has no work order entry, so menu and details tab
  // agree on whether one can be created.
  return { options, onCreateWorkOrder: workOrderAction?.onPress, isCopying: copying.submitting };
}
