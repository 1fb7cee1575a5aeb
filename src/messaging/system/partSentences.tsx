import type { ReactNode } from "react";
import type { ITeamLogoFragment } from "#/data/fragments/TeamLogoFragment.generated";
import { formatCentsCurrency } from "#/i18n/money";
import { quoteString2 } from "#/i18n/quotes";
import { Trans } from "#/i18n/Trans";
import {
  type ExtraData,
  nameTeams,
  say,
  type Sentences,
  strong,
  type Words,
} from "#/messaging/system/wording";
import { ThemedText } from "#/ui/text/ThemedText";
import { WorkOrderLinkCard } from "#/ui/tokenizedText/WorkOrderLinkCard";

export function getMinimumQuantityNotice(
  teams: readonly ITeamLogoFragment[] | null | undefined,
  words: Words,
): ReactNode {
  if (!teams?.length) return null;
  const warning = (
    <ThemedText color="important">{`\n⚠️ Critical ${words.word("part")} has fallen below minimum quantity. `}</ThemedText>
  );
  return say`${warning}Notifications have been sent to the following ${nameTeams(teams, words)}.`;
}

/** The notice as a paragraph of its own after a sentence. */
const noticeBelow: typeof getMinimumQuantityNotice = (teams, words) =>
  !!teams?.length && say`\n${getMinimumQuantityNotice(teams, words)}`;

function describeStatusChange(
  old: string | null | undefined,
  current: string | null | undefined,
  workOrder: string,
): string {
  const reopened = old === "DONE" ? "reopened and " : "";
  if (current === "DONE") return `completed the ${workOrder}`;
  if (current === "IN_PROGRESS") return `${reopened}started progress on the ${workOrder}`;
  if (current === "ON_HOLD") return `${reopened}put on hold the ${workOrder}`;
  if (current !== "OPEN") return reopened;
  const verbs: Record<string, string> = {
    IN_PROGRESS: "stopped progress on",
    ON_HOLD: "removed hold on",
    DONE: "reopened",
  };
  const verb = verbs[old ?? ""];
  return verb ? `${verb} the ${workOrder}` : "";
}

export const partSentences: Sentences = {
  SystemPartAvailableQuantityChangedMessage: ({ escalatedTeams }, words) =>
    say`${words.serverText}${noticeBelow(escalatedTeams, words)}`,
  SystemPartMinimumQuantityChangedMessage: ({ escalatedTeams }, words) =>
    say`${words.serverText}${noticeBelow(escalatedTeams, words)}`,

  SystemPartWorkOrderStatusChangedMessage(
    { workOrderStatus, usedPart, workOrderAccess, escalatedTeams },
    words,
  ) {
    const { word, localization } = words;
    const used = usedPart?.quantityUsed ?? 0;
    const amount = Math.abs(used);
    const isAdded = workOrderStatus?.oldValue === "DONE" ? used > 0 : used < 0;
    const unitCost = isAdded ? usedPart?.restockUnitCost : undefined;

    const change = describeStatusChange(
      workOrderStatus?.oldValue,
      workOrderStatus?.newValue,
      word("workOrder"),
    );
    const subject = amount === 1 ? `${word("part")} was` : `${word("parts")} were`;
    const cost =
      !!unitCost &&
      say` at a cost of ${strong(formatCentsCurrency(unitCost, localization))}${amount > 1 && " each"}`;
    const card = <WorkOrderLinkCard workOrderAccess={workOrderAccess} />;
    return say`${change}. In the process, ${strong(amount)} ${subject} ${isAdded ? "added to" : "removed from"} the inventory${cost}.\n${card}${noticeBelow(escalatedTeams, words)}`;
  },
};

/** The only sentence that is translated. It contains the author, whom the others follow. */
export function getRestockSentence(
  { restockQuantity, restockUnitCost, reason }: ExtraData["SystemPartRestockedMessage"],
  author: ReactNode,
  { i18n, localization }: Words,
): ReactNode {
  const change = (restockQuantity?.newValue ?? 0) - (restockQuantity?.oldValue ?? 0);
  const count = Math.abs(change);
  const hasCost = typeof restockUnitCost === "number";
  const components = {
    author,
    unitCount: strong(count),
    unitCost: hasCost && strong(formatCentsCurrency(restockUnitCost, localization)),
    note: quoteString2(i18n, reason?.text ?? ""),
  };
  return (
    <Trans
      i18nKey={`parts-details::systemMessages.restock${change < 0 ? "Remove" : "Add"}${reason?.text ? "WithNote" : "WithoutNote"}`}
      count={count}
      values={{ context: hasCost ? "restockCost" : undefined }}
      components={components}
    />
  );
}
