import { useApolloClient } from "@apollo/client/react";
import { useState } from "react";
import { defaultError, logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { showMutationFailure } from "#/data/errors/showMutationFailure";
import { getCurrentOrganizationId } from "#/data/graphql/currentOrganization";
import { createOnce } from "#/data/graphql/late/createOnce";
import { useSentNote } from "#/data/graphql/late/useSentNote";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { IClientSideAction, IFormRowType, IOrganizationFlagState } from "#/data/schema.generated";
import { watchSession } from "#/data/session";
import { useTexts } from "#/i18n/entityLabels";
import { switchOrganization } from "#/layouts/organization";
import { HOME_TAB_ID } from "#/layouts/tabs";
import { getCreateWorkOrder, getWorkOrderDetails } from "#/layouts/workOrders";
import { Analytics } from "#/outside/Analytics";
import { showAlert } from "#/platform/controls/showAlert";
import { getTree, isScreenOpen, navigation } from "#/platform/navigation/navigation";
import { activeStack } from "#/platform/navigation/tree";
import type { ComponentLayout } from "#/platform/navigation/types";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { useOrganizationFlags } from "#/session/organizationFlags";
import { useOrganizationPermissions } from "#/session/organizationPermissions";
import { useSubmission } from "#/ui/hooks/useSubmission";
import { CorrectiveActionDraftQueryDocument } from "#/workorders/details/correctiveActions/CorrectiveActionDraftQuery.generated";
import { CreateCorrectiveActionDocument } from "#/workorders/details/correctiveActions/CreateCorrectiveAction.generated";
import { generateCorrectiveActionWorkOrder } from "#/workorders/details/correctiveActions/generateCorrectiveActionWorkOrder";
import { WorkOrderDetailsDocument } from "#/workorders/shared/data/details/WorkOrderDetails.generated";
import type { DetailedWorkOrder } from "#/workorders/shared/data/details/useWorkOrderDetailsQuery";
import { findOwnNewest } from "#/workorders/shared/form/useCreateWorkOrder";
import { showOnWorkOrdersTab } from "#/workorders/shared/form/showOnWorkOrdersTab";
import { nameRows } from "#/workorders/shared/nameRows";

const TAG = "WorkOrderDetails::CorrectiveAction";

type OnError = (failure: { errorMessage: string }) => void;

/** Creates a new work order to mend what the inspections of this one have found. */
export function useCorrectiveAction(
  componentId: string,
  { id: workOrderId, asset: inspected, form }: DetailedWorkOrder,
) {
  const { t, labels } = useTexts();
  const client = useApolloClient();
  const { correctiveActionsModule: flag } = useOrganizationFlags();
  const isAvailable =
    !!useOrganizationPermissions().workOrders?.create && !!flag && flag.state !== IOrganizationFlagState.Hide;
  const { user, organization } = useAuthUserRole();
  const [create] = useZLMutation(CreateCorrectiveActionDocument);
  const note = useSentNote();
  const { submit } = useSubmission({ locksScreen: true });
  const [isSignedIn] = useState(watchSession);
  const countRows = (value: string, rows = form?.rows ?? []) =>
    rows.filter((row) => row.type === IFormRowType.RadioStandardTest && row.value === value).length;

  /** The last answers may have arrived after the screen was drawn, or had closed. */
  function countFailures(): number {
    const latest = client.readQuery({ query: WorkOrderDetailsDocument, variables: { id: workOrderId } });
    return countRows("FAIL", latest?.workOrder?.form?.rows);
  }

  const hasSwitched = () => getCurrentOrganizationId() !== organization?.id;

  /** Where the person is by then. If the screen has closed, it opens on the work orders' tab of its organization. */
  function open(getScreen: () => ComponentLayout): void {
    if (isScreenOpen(componentId))
      void navigation.push(activeStack(getTree())?.id ?? componentId, getScreen());
    else if (organization && hasSwitched())
      void switchOrganization({
        toOrganizationId: organization.id,
        navigation: { tabName: HOME_TAB_ID.TAB_WORK_ORDERS, getScreen },
      });
    else showOnWorkOrdersTab(getScreen());
  }

  async function loadDraft() {
    const { data } = await client.query({
      query: CorrectiveActionDraftQueryDocument,
      variables: { workOrderId },
      fetchPolicy: "network-only",
    });
    const draft = data?.workOrder?.correctiveActionDraft;
    const names = new Map(nameRows(form?.rows).map(({ id, label }) => [id, label]));
    return draft ? generateCorrectiveActionWorkOrder(draft, names) : undefined;
  }

  /** The person finishes the service's draft in the form. More may fail until then. */
  async function openDraft(onError: OnError, isGivenUp = () => false): Promise<void> {
    const draft = await loadDraft().catch((error: unknown) => logErrorAndGetMessage(error, TAG));
    if (!draft || typeof draft === "string") return onError({ errorMessage: draft ?? defaultError.error });
    const props = { draft, formId: `repair-of-${workOrderId}`, loadDraft };
    if (!isGivenUp()) open(() => getCreateWorkOrder(props));
  }

  async function createAtOnce(onError: OnError): Promise<void> {
    const input = { workOrderId, forceCreation: true };
    const pending = createOnce(note, input, {
      findAlike: (_, errand, limit) => findOwnNewest(errand, user?.id, limit),
      isAlike: ({ asset }) => asset?.id === inspected?.id,
      send: () => create({ variables: { input } }),
      toAnswer: (outcome, workOrder) => ({ data: { createCorrectiveAction: { ...outcome, workOrder } } }),
    });
    const run = await runSingleMutation(pending, { requires: "workOrder", onError });
    const made = run.success && run.data.workOrder;
    if (made) open(() => getWorkOrderDetails(made.id));
  }

  const ask = (withScreen: (text: string) => string) =>
    new Promise<boolean>((resolve) =>
      showAlert(
        withScreen(t("work-orders-details::correctiveAction")),
        t("work-orders-details::errors.errorsInspection", { ...labels, count: countFailures() }),
        [
          { text: t("actions.no"), style: "cancel", onPress: () => resolve(false) },
          { text: t("actions.yes"), onPress: () => resolve(true) },
        ],
      ),
    );

  return {
    isOffered: isAvailable && countRows("FAIL") + countRows("FLAG") > 0,
    startByHand: () =>
      void submit(() => {
        Analytics.trackEvent(TAG, { confirmed: "manual" });
        return openDraft(showMutationFailure, hasSwitched);
      }),
    /** Does what the service asks for after a completion. True where there is something to see now: a screen or a failure. */
    async prompt(
      actions: readonly IClientSideAction[],
      onError: OnError,
      withScreen: (text: string) => string,
    ): Promise<boolean> {
      const makers = {
        [IClientSideAction.CaPromptForManual]: openDraft,
        [IClientSideAction.CaPromptForAuto]: createAtOnce,
      };
      let isHandled = false;
      for (const action of actions) {
        if (!isAvailable || !isSignedIn() || !(action in makers)) continue;
        const confirmed = await ask(withScreen);
        Analytics.trackEvent(TAG, { confirmed });
        const what = t("work-orders-details::correctiveAction");
        // Beside a work order that is done, it would pass for that one's.
        const tell: OnError = (failure) =>
          onError({ ...failure, errorMessage: `${what}: ${failure.errorMessage}` });
        if (confirmed) await makers[action](tell);
        isHandled = isHandled || confirmed;
      }
      return isHandled;
    },
  };
}
