import type { ActionItem } from "#/onboarding/tutorials/OnboardingActionItem";

/** The rows that the service wants to offer, in the modal's own order. A row's id is the name of its action. */
export const getOfferedRows = (
  rows: readonly ActionItem[],
  actions: readonly { action: string; isComplete?: boolean | null }[],
): ActionItem[] =>
  rows.flatMap((row) => {
    const offered = actions.find(({ action }) => action === row.id);
    if (!offered) return [];
    // Whether there is a work order is known only from the entity's own list.
    const isDoneForService = !!offered.isComplete && row.id !== "CreateWorkOrder";
    return { ...row, isComplete: row.isComplete || isDoneForService };
  });
