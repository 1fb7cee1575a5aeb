/*
 * Runs the update of open work orders from a template and keeps a banner informed from start to
 * end. A first message appears at once, a second one replaces it if the work drags on, and the
 * outcome replaces either. The caller has to render the returned banner, since success and failure
 * are both told there.
 */
import { useApolloClient } from "@apollo/client/react";
import { useState } from "react";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useTexts } from "#/i18n/entityLabels";
import { Analytics } from "#/outside/Analytics";
import {
  type IUpdateOpenWorkOrderTemplateMutation,
  UpdateOpenWorkOrderTemplateDocument,
} from "#/procedures/templates/details/UpdateOpenWorkOrderTemplate.generated";
import { type FormTemplate, whenTemplateSaved } from "#/procedures/templates/operations/queries";
import type { BannerRecord } from "#/ui/feedback/Banner";
import { BannerContainer } from "#/ui/feedback/BannerContainer";
import { useTellFailure } from "#/ui/feedback/useTellFailure";
import { useSubmission } from "#/ui/hooks/useSubmission";

const SLOW_AFTER_MILLISECONDS = 5000;

/** Brings the procedures of the open work orders up to date with their template, and tells how that went. */
export function useUpdateOpenWorkOrders(template: FormTemplate) {
  const { t, labels } = useTexts();
  const client = useApolloClient();
  const { submit } = useSubmission();
  const [banner, setBanner] = useState<BannerRecord | null>(null);
  const tellFailure = useTellFailure(setBanner);

  // The count of updated work orders is given even when it is 0, the other two only when above it.
  // Counts of 3 updated, 1 filled and 0 up to date make two lines.
  function describe({
    updatedCount,
    filledCount,
    upToDateCount,
  }: NonNullable<IUpdateOpenWorkOrderTemplateMutation["updateOpenWorkOrderTemplate"]>) {
    return [
      t("workOrders::updatedCountWorkOrder", { ...labels, count: updatedCount ?? 0 }),
      filledCount && t("procedures-details::countAlreadyFilled", { count: filledCount }),
      upToDateCount && t("procedures-details::countAlreadyUpToDate", { count: upToDateCount }),
    ]
      .filter(Boolean)
      .join("\n");
  }

  async function update() {
    // Taken before the wait for the template, so the tracked time and the slow message both
    // include that wait.
    const start = Date.now();
    setBanner({ type: "INFO", message: t("workOrders::updatingWorkOrders", labels) });
    const timer = setTimeout(
      () => setBanner({ type: "INFO", message: t("workOrders::updatingWorkOrdersText", labels) }),
      SLOW_AFTER_MILLISECONDS,
    );
    // The mutation names the template only by id, so pending edits must reach the service before
    // it runs.
    await whenTemplateSaved(template.id);
    const run = await runSingleMutation(
      client.mutate({
        mutation: UpdateOpenWorkOrderTemplateDocument,
        variables: { input: { templateId: template.id } },
      }),
      { onError: tellFailure },
    );
    // The timer has to go before the result is shown; otherwise a run of 2 seconds would have its
    // result overwritten 3 seconds later by the message for slow ones.
    clearTimeout(timer);
    if (run.success) setBanner(BannerContainer.makeSuccess(describe(run.data)));
    // Failed runs are tracked too, with -1 to tell them from runs that updated 0 work orders.
    Analytics.trackMutation("FormTemplateDetailsContainer::updateOpenWorkOrders", {
      elapsedTime: Date.now() - start,
      numberOfRows: template.rows.length,
      updatedWorkOrders: run.success ? (run.data.updatedCount ?? 0) : -1,
    });
  }

  return { banner, updateOpenWorkOrders: () => void submit(update) };
}
