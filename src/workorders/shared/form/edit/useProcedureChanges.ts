import { useState } from "react";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { sendInTurn } from "#/data/graphql/late/sendInTurn";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import type { AttachedProcedure } from "#/data/store/workOrderForm";
import { useEntityLabels } from "#/i18n/entityLabels";
import { toWorkOrderFormInput } from "#/procedures/shared/rowInputs";
import type { BannerRecord } from "#/ui/feedback/Banner";
import { BannerContainer } from "#/ui/feedback/BannerContainer";
import { useTellFailure } from "#/ui/feedback/useTellFailure";
import { useSubmission } from "#/ui/hooks/useSubmission";
import type { useWorkOrderDetailsQuery } from "#/workorders/shared/data/details/useWorkOrderDetailsQuery";
import { DetachWorkOrderFormDocument } from "#/workorders/shared/form/edit/DetachWorkOrderForm.generated";
import { countMissingMeters } from "#/workorders/shared/form/procedureOfDraft";
import { useAttachWorkOrderFormMutation } from "#/workorders/shared/form/useAttachWorkOrderFormMutation";
import { useMayReplaceProcedure } from "#/workorders/shared/form/useMayReplaceProcedure";

interface WorkOrder {
  id: number;
  title: string;
  form?: { id: number; lastFilledAt?: string | null } | null;
}

/** Attaching and removing a procedure don't wait for "Update": they are sent at once, and told in a banner. */
export function useProcedureChanges(
  { id: workOrderId, title, form }: WorkOrder,
  { refetch }: Pick<ReturnType<typeof useWorkOrderDetailsQuery>, "refetch">,
) {
  const labels = useEntityLabels();
  const [banner, setBanner] = useState<BannerRecord | null>(null);
  const tellFailure = useTellFailure(setBanner);
  const { submit } = useSubmission();
  const attachForm = useAttachWorkOrderFormMutation();
  const mayReplace = useMayReplaceProcedure();
  const [detachForm] = useZLMutation(DetachWorkOrderFormDocument);
  const { makeError, makeSuccess } = BannerContainer;

  const attach = (procedure: AttachedProcedure) =>
    sendInTurn(`attach-${workOrderId}`, async ({ after }) => {
      await after;
      if (!(await mayReplace(refetch))) return;
      const input = { workOrderId, workOrderForm: toWorkOrderFormInput(procedure), saveAsTemplate: false };
      const run = await runSingleMutation(attachForm({ variables: { input } }));
      if (!run.success) return;
      const missing = countMissingMeters(procedure);
      setBanner(
        missing > 0
          ? makeError(`The ${labels.procedure} is missing ${missing} ${labels.fromCount(missing).meter}`)
          : makeSuccess(`${procedure.title ?? ""} was added successfully to ${title}.`),
      );
    });

  const detach = (workOrderFormId: number) =>
    runSingleMutation(detachForm({ variables: { input: { workOrderFormId } } }), {
      onSuccess: () =>
        setBanner(makeSuccess(`${labels.procedures} removed from ${labels.workOrders} "${title}" `)),
      onError: tellFailure,
    });

  return {
    banner,
    // It was chosen on another screen, perhaps while photos were being copied for this one: `submit` would drop it.
    onAttach: (procedure: AttachedProcedure) => void attach(procedure),
    onDetach: form && !form.lastFilledAt ? () => void submit(() => detach(form.id)) : undefined,
  };
}
