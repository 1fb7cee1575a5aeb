import { showErrorAlert } from "#/data/errors/showErrorAlert";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import type { IWorkOrderTimeInput } from "#/data/schema.generated";
import { useTranslation } from "#/i18n/i18n";
import { Analytics } from "#/outside/Analytics";
import { CreateWorkOrderTimeDocument } from "#/workorders/details/time/CreateWorkOrderTime.generated";

export const COULD_NOT_LOG = "Couldn't log time. Please try again.";

/** Logs time with the service, and tells the person where that fails. `from` names the screen in reports. */
export function useRunCreateWorkOrderTime(from: string) {
  const { t } = useTranslation();
  const [createWorkOrderTime] = useZLMutation(CreateWorkOrderTimeDocument);

  /**
   * The answer also refreshes the entries of `listUserId` in the cache. With `onDiscard` the person may give up time
   * that the service refuses.
   */
  return async (entry: IWorkOrderTimeInput, listUserId?: number | null, onDiscard?: () => void) => {
    const variables = {
      input: { workOrderTime: entry },
      timeSummariesFilters: { type: entry.type },
      filters: listUserId ? { userId: listUserId } : undefined,
    };
    const run = await runSingleMutation(from, "createWorkOrderTime", createWorkOrderTime({ variables }), {
      defaultError: COULD_NOT_LOG,
    });
    if (run.success)
      Analytics.trackMutation("workOrderTime.create", {
        workOrderTimeId: run.data.workOrderTime?.id,
        hasDescription: !!entry.description,
        hasHourlyRate: typeof entry.hourlyRate === "number",
        hasUserId: !!entry.userId,
        isStopwatch: !!entry.startTime,
        from,
      });
    else
      showErrorAlert(
        run.errors.length > 1 ? run.errors : run.errorMessage,
        onDiscard && run.refusal
          ? [{ text: t("actions.discard"), style: "destructive", onPress: onDiscard }, { text: "OK" }]
          : undefined,
      );
    return run;
  };
}
