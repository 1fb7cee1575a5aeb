import type { ActionItem } from "#/onboarding/tutorials/OnboardingActionItem";

/** What the service offers, in the modal's own order. A row's id is the name of its action. */
export const getOfferedRows = (
  rows: readonly ActionItem[],
  actions: readonly { action: string; isComplete?: boolean | null }[],
): ActionItem[] =>
  rows.flatMap((row) => {
    const offered = actions.find(({ action }) => action === row.id);
    if (!offered) return [];
    // Only the entity's own list says whether it has a work order.
    const isDoneForService = !!offered.isComplete && row.id !== "CreateWorkOrder";
    return { ...row, isComplete: row.isComplete || isDoneForService };
  });
