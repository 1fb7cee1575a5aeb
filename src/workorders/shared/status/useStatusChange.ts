import { useApolloClient } from "@apollo/client/react";
import { useEffect, useEffectEvent, useState } from "react";
import { showErrorAlert } from "#/data/errors/showErrorAlert";
import { noteUntilAnswered } from "#/data/graphql/late/cutOff";
import { rememberScreen } from "#/data/graphql/whereabouts";
import { runSingleMutation, whenAdded } from "#/data/graphql/runSingleMutation";
import { type IClientSideAction, IWorkOrderStatus } from "#/data/schema.generated";
import { makeSessionMap } from "#/data/session";
import { getFirstWorkOrderCompleted, setFirstWorkOrderCompleted } from "#/data/storage/appValues";
import { isOffline as isOfflineMode } from "#/data/store/offlineSettings";
import { store } from "#/data/store/store";
import { useTexts } from "#/i18n/entityLabels";
import { getWorkOrderProcedure } from "#/layouts/workOrders";
import { useOfflineUpdatePendingMutation } from "#/offline/shared/useOfflineUpdatePendingMutation";
import { Analytics } from "#/outside/Analytics";
import { showAlert } from "#/platform/controls/showAlert";
import { triggerHaptic } from "#/platform/device/haptics";
import { getTree, isShown, navigation } from "#/platform/navigation/navigation";
import { activeStack } from "#/platform/navigation/tree";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { askAboutFailedUploads, hasFailedUpload } from "#/ui/attachments/uploading/askAboutFailedUploads";
import { getUploadProgress, waitForUploads } from "#/ui/attachments/uploading/uploads";
import type { BannerRecord } from "#/ui/feedback/Banner";
import { useTellFailure } from "#/ui/feedback/useTellFailure";
import { useMemoizedCallback } from "#/platform/runtime/useMemoizedCallback";
import { useSubmission } from "#/ui/hooks/useSubmission";
import { useCorrectiveAction } from "#/workorders/details/correctiveActions/useCorrectiveAction";
import { getDelayedValues, getShownTexts } from "#/workorders/details/procedure/DelayedValues";
import { describeFailure } from "#/workorders/details/procedure/rowChanges";
import { getUnfilledRows } from "#/workorders/shared/unfilledRows";
import type { DetailedWorkOrder } from "#/workorders/shared/data/details/useWorkOrderDetailsQuery";
import { WorkOrderDetailsDocument } from "#/workorders/shared/data/details/WorkOrderDetails.generated";
import { getUnsaved } from "#/workorders/shared/getUnsaved";
import { whenPartsSaved } from "#/workorders/shared/partsEdit";
import { sendUnsavedAnswers } from "#/workorders/shared/sendUnsavedAnswers";
import { chooseStatus } from "#/workorders/shared/status/chooseStatus";
import { getStatusChange } from "#/workorders/shared/status/getStatusChange";
import { useChangeWorkOrderStatusMutation } from "#/workorders/shared/status/useChangeWorkOrderStatusMutation";
import type { WorkOrderTimer } from "#/workorders/shared/time/stopwatch/useWorkOrderTimer";

/**
 * By work order, the status that is being sent, or for which the timer is being stopped. The one on the screen changes too
 * late to stop a double tap, or the same press on the next screen: the procedure has a button for it, too.
 */
const underWay = makeSessionMap<number, IWorkOrderStatus>();

/** A change that is answered sooner never looks as if it were waiting. */
const UPDATING_DELAY = 500;

interface Options {
  componentId: string;
  workOrder: DetailedWorkOrder;
  isOffline: boolean;
  timer: WorkOrderTimer;
  onBanner: (banner: BannerRecord | null) => void;
  /** The procedure's: scrolls to the first step that is still open. */
  goToOpenStep?: () => void;
  /** Called when the work order is done and whatever follows on this screen, such as the celebration, is over. */
  onCompleted?: () => void;
}

/** Everything from the tap on a status to what follows when the work order is done. */
export function useStatusChange({
  componentId,
  workOrder,
  isOffline,
  timer,
  onBanner,
  goToOpenStep,
  onCompleted,
}: Options) {
  const { t, labels } = useTexts();
  const client = useApolloClient();
  const { submit } = useSubmission();
  const mutate = useChangeWorkOrderStatusMutation();
  const updatePending = useOfflineUpdatePendingMutation(useAuthUserRole().organization?.id ?? 0);
  const correctiveAction = useCorrectiveAction(componentId, workOrder);
  const [isUpdating, setUpdating] = useState(false);
  const [isCelebrating, setCelebrating] = useState(false);
  const showError = useTellFailure(onBanner);

  // A "Done" that failed here may work on another screen. The status doesn't tell: it changes before the service answers.
  const clearBanner = useEffectEvent(() => onBanner(null));
  useEffect(() => {
    if (workOrder.completedAt) clearBanner();
  }, [workOrder.completedAt]);

  const readLatest = () =>
    client.readQuery({ query: WorkOrderDetailsDocument, variables: { id: workOrder.id } })?.workOrder;

  /**
   * This screen may have closed since, and shows no more what another one has sent. Offline, what still hangs in the dead
   * spot doesn't count.
   */
  function isSet(status: IWorkOrderStatus): boolean {
    const latest = isOffline ? undefined : (underWay.get(workOrder.id) ?? readLatest()?.status);
    return status === (latest ?? workOrder.status);
  }

  /** Shows the change as under way if this takes long. */
  function follow<Result>(run: Promise<Result>, delay = UPDATING_DELAY): Promise<Result> {
    const timeout = setTimeout(() => setUpdating(true), delay);
    return run.finally(() => {
      clearTimeout(timeout);
      setUpdating(false);
    });
  }

  async function complete(
    actions: readonly { action: IClientSideAction }[],
    withScreen: (text: string) => string,
  ) {
    if (actions.length === 0 && (await shouldCelebrate())) return setCelebrating(true);
    const asked = actions.map(({ action }) => action);
    const hasMoreToSee = await correctiveAction.prompt(asked, showError, withScreen);
    if (!hasMoreToSee) onCompleted?.();
  }

  async function send(status: IWorkOrderStatus, withScreen: (text: string) => string) {
    onBanner(null);
    const delay = underWay.has(workOrder.id) ? 0 : UPDATING_DELAY;
    underWay.set(workOrder.id, status);
    const change = mutate(getStatusChange(workOrder, status));
    const run = await follow(runSingleMutation(change, { onError: showError, withScreen }), delay);
    underWay.delete(workOrder.id);
    if (!run.success) return false;

    Analytics.trackMutation("workorder.updatestatus", {
      newStatus: status,
      previousStatus: workOrder.status,
    });
    if (run.data.workOrder?.status === IWorkOrderStatus.Done)
      void complete(run.data.actions ?? [], withScreen);
    return true;
  }

  // An alert may be answered long after it was opened, and must not act on the work order as it was then.
  const changeStatus = useMemoizedCallback(
    async (status: IWorkOrderStatus, withScreen: (text: string) => string = rememberScreen()) => {
      const stands = chooseStatus(workOrder.id);
      if (isSet(status)) return;
      const isDone = status === IWorkOrderStatus.Done;
      triggerHaptic(isDone ? "notificationSuccess" : "impactMedium");
      if (isDone && timer.isActive) {
        // A work order that is done takes no more time.
        underWay.set(workOrder.id, status);
        const isLogged = await follow(timer.stop());
        if (underWay.get(workOrder.id) === status) underWay.delete(workOrder.id);
        if (!isLogged || !stands()) return;
      }
      const isReopened = workOrder.status === IWorkOrderStatus.Done;
      return isOffline ? updatePending(workOrder.id, { status, isReopened }) : send(status, withScreen);
    },
  );

  /** By the time that they are asked, people may be anywhere. */
  function goToProcedure() {
    const procedure = getWorkOrderProcedure(workOrder.id);
    if (isShown(procedure)) goToOpenStep?.();
    // Onto the stack, not its screen: a form that is being saved there would take the procedure along when it closes.
    else void navigation.push(activeStack(getTree())?.id ?? componentId, procedure);
  }

  const askAboutUnsaved = (unsaved: string[], withScreen: (text: string) => string) =>
    new Promise<boolean>((resolve) =>
      showAlert(
        withScreen(unsaved.join(", ")),
        // After a lost answer it may be there all the same.
        `${t("wasCutOff")} ${t("work-orders-details::alerts.stepsIncompletePrompt", labels)}`,
        [
          {
            text: t("work-orders-details::actions.markDone"),
            style: "destructive",
            onPress: () => resolve(true),
          },
          // Where "Mark as Done" was just pressed under the question about open steps.
          { text: t("actions.cancel"), style: "cancel", onPress: () => resolve(false) },
        ],
      ),
    );

  /** Lets what was added arrive first, be it parts, time or answers: a work order that is done takes no more. */
  async function confirmDone(): Promise<{ success: true } | void> {
    if (!isOffline && underWay.get(workOrder.id) === IWorkOrderStatus.Done) return;
    // It may ask once the person looks at another work order.
    const withScreen = rememberScreen();
    const stands = chooseStatus(workOrder.id);
    onBanner(null);
    const rows = workOrder.form?.rows ?? [];
    const answers = getDelayedValues(workOrder.id);
    const findFailed = () => rows.find(({ id }) => answers.get(id)?.state === "ERRORED");
    const getFiles = () => answers.files.rows.flatMap(([, held]) => held);
    const isUploading = () => getFiles().some(({ localId }) => getUploadProgress(localId) !== undefined);
    // The connection may be back since.
    if (!isOffline && findFailed()) await follow(sendUnsavedAnswers([answers]));
    // Offline answers and files wait on the device, as the status does.
    let { form } = workOrder;
    if (!isOffline) {
      await follow(whenPartsSaved(workOrder.id));
      do {
        await follow(waitForUploads(getFiles().map(({ localId }) => localId)));
        // `markDone` tells of those that have failed for good.
        await follow(Promise.all(answers.underWay));
        // Last: what is still being saved by then isn't asked about.
        if (!(await follow(whenAdded(workOrder.id)))) {
          // Its own alert may name nothing but the connection, as if "Done" had failed.
          const errorMessage = withScreen(`${t("titles.details")}: ${t("notSavedYet")}`);
          return stands() ? showError({ errorMessage }) : undefined;
        }
        // The person may have answered more meanwhile.
      } while (answers.underWay.size > 0 || isUploading());
      // Whoever has gone offline meanwhile completes the work order there.
      if (isOfflineMode(store.getState())) {
        const markDone = t("work-orders-details::actions.markDone");
        return stands() ? showErrorAlert(withScreen(`${markDone}: ${t("notSavedYet")}`)) : undefined;
      }
      // The answers are in the cache before they are on the screen.
      form = readLatest()?.form ?? form;
    }
    if (!stands()) return;
    const retry = () => {
      answers.retryUploads();
      goToProcedure();
    };
    const files = getFiles();
    if (hasFailedUpload(files) && !(await askAboutFailedUploads(retry, withScreen))) return;
    // A colleague was faster, and the status shows it.
    if (isSet(IWorkOrderStatus.Done)) return answers.dropFailedUploads(files);
    const title = withScreen(t("work-orders-details::alerts.stepsIncompleteTitle"));
    const markDone = async () => {
      const failed = findFailed();
      if (failed) {
        const errorMessage = describeFailure(failed, answers.get(failed.id)?.errorText);
        // Its banner may be in sight already: the press would seem to do nothing.
        return showError({ errorMessage, title }, () => showErrorAlert(errorMessage, undefined, title));
      }
      // Asked last: until then there is nothing to decide.
      const unsaved = getUnsaved(workOrder);
      if (unsaved.length > 0 && !(await askAboutUnsaved(unsaved, withScreen))) return;
      void changeStatus(IWorkOrderStatus.Done, withScreen).then(
        (isChanged) => isChanged && answers.dropFailedUploads(files),
      );
      return { success: true } as const;
    };
    // What was just typed may still be on its way to the device's memory, or have a fault, which `markDone` tells.
    const shown = (form?.rows ?? []).map((row) => ({
      ...row,
      value: getShownTexts(answers.get(row.id)).value ?? row.value,
    }));
    if (findFailed() || getUnfilledRows(shown).length === 0) return markDone();
    const takeMeThere = { text: t("tipsAndNews::actions.takeMeThere"), onPress: goToProcedure };
    if (workOrder.mustFillAllFieldsInProcedure)
      showAlert(title, t("work-orders-details::alerts.youNeedToFillAllSteps", labels), [takeMeThere]);
    else
      showAlert(title, t("work-orders-details::alerts.stepsIncompletePrompt", labels), [
        takeMeThere,
        { text: t("work-orders-details::actions.markDone"), onPress: markDone },
      ]);
  }

  /** The app may end while this waits for the last answers and files. */
  const finish = () => noteUntilAnswered(confirmDone());

  return {
    // A press isn't ignored while an earlier one waits: it replaces that one.
    confirmChangeStatus: (status: IWorkOrderStatus) =>
      void (status === IWorkOrderStatus.Done ? submit(async () => void finish()) : changeStatus(status)),
    isUpdating,
    isCelebrating,
    endCelebration: () => {
      setCelebrating(false);
      onCompleted?.();
    },
  };
}

/** The first completion on a device, and then one in ten. */
async function shouldCelebrate(): Promise<boolean> {
  if (await getFirstWorkOrderCompleted()) return Math.random() <= 0.1;
  void setFirstWorkOrderCompleted(true);
  return true;
}
