import { useToastState } from "#/data/store/toast";
import { describeDeletion2 } from "#/i18n/archiving";
import { useEntityLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentProps } from "#/platform/navigation/types";
import { useDidMount } from "#/ui/hooks/useDidMount";
import { sendUnsavedAnswers } from "#/workorders/shared/sendUnsavedAnswers";

/** Closes the screen when somebody has removed the procedure from the work order meanwhile. */
export function RemovedProcedure({ componentId }: ComponentProps) {
  const { i18n } = useTranslation();
  const { procedure } = useEntityLabels();
  const { showToast } = useToastState();
  useDidMount(() => {
    // What was just being typed there goes to the comments.
    void sendUnsavedAnswers();
    showToast({ message: describeDeletion2(i18n, "procedure", procedure) });
    void navigation.close(componentId);
  });
  return null;
}
