/** Why a card is empty, and the next step that the person may take. */
interface EmptyCard {
  reason: "me" | "other" | "selectedTeam" | "myTeams" | "noTeams" | "notInTeams";
  action?: "createWorkOrder" | "createTeam" | "invite";
}

type Card =
  | { optionKey: "me" | "other" }
  | { optionKey: "team"; selectedTeam?: object; myTeamsCount: number; orgTeamsCount?: number };

export function describeEmptyCard(
  card: Card,
  may: Record<NonNullable<EmptyCard["action"]>, unknown>,
): EmptyCard {
  const addWork = may.createWorkOrder ? "createWorkOrder" : undefined;
  if (card.optionKey !== "team") return { reason: card.optionKey, action: addWork };
  if (card.selectedTeam) return { reason: "selectedTeam", action: addWork };
  if (card.orgTeamsCount && card.myTeamsCount) return { reason: "myTeams", action: addWork };
  return {
    reason: card.orgTeamsCount ? "notInTeams" : "noTeams",
    action: (["createTeam", "invite"] as const).find((action) => may[action]),
  };
}
