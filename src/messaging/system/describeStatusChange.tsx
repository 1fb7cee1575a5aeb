import type { ReactNode } from "react";
import { quoteString2 } from "#/i18n/quotes";
import type { Description } from "#/messaging/system/describeMessage";
import { UserLink } from "#/messaging/system/entityLinks";
import { counted, enumerate, type ExtraData, nameTeams, say, type Words } from "#/messaging/system/wording";
import type { ColorName } from "#/theme/Colors";
import { RedAlert, Warning } from "#/ui/icons/states";
import { ThemedText } from "#/ui/text/ThemedText";

type StatusChange = ExtraData["SystemWorkOrderStatusChangedMessage"];

/** By new status, then by the old one. */
const templates: Record<string, Record<string, [before: string, after: string, tint: ColorName]>> = {
  IN_PROGRESS: {
    DONE: ["Reopened ", " and started progress on it.", "accentTint"],
    other: ["Started progress on ", ".", "accentTint"],
  },
  OPEN: {
    IN_PROGRESS: ["Stopped progress on ", ".", "warningTint"],
    ON_HOLD: ["Removed ", " from being on hold.", "accentTint"],
    other: ["Reopened ", ".", "warningTint"],
  },
  ON_HOLD: {
    DONE: ["Reopened ", " and put it on hold.", "warningTint"],
    other: ["Put ", " on hold.", "warningTint"],
  },
  SKIPPED: { other: ["Skipped ", "", "warningTint"] },
  CANCELED: { other: ["Canceled ", ".", "errorTint"] },
};

export function describeStatusChange(change: StatusChange, words: Words): Description {
  const status: string = change.newStatusVariant ?? change.newStatus ?? "";
  if (status === "DONE") return describeCompletion(change, words);

  const [before, after, tint] = templates[status]?.[change.oldStatus ?? ""] ?? templates[status]?.other ?? [];
  const sentence = before && say`${before}${words.link ?? `this ${words.labels.workOrder}`}${after}`;
  return words.link ? { sentence } : { bubbles: [{ text: sentence, tint }] };
}

function describeCompletion(change: StatusChange, words: Words): Description {
  const { link, word, labels } = words;
  const failures = change.failures ?? [];
  const isFlagged = !!(change.escalatedUsers?.length || change.escalatedTeams?.length);
  const remark = isFlagged
    ? " with flags"
    : failures.length > 0 && ` with ${counted(failures.length, "alert")}`;

  if (link) return { sentence: say`Completed ${link}${remark}.` };
  if (!remark) return { bubbles: [{ text: `Completed the ${labels.workOrder}.`, tint: "successTint" }] };
  return {
    sentence: `completed the ${word("workOrder")}${remark}${isFlagged ? "." : ":"}`,
    bubbles: isFlagged
      ? [{ text: describeEscalation(change, words), tint: "warningTint" }]
      : failures.map((failure) => ({ text: describeFailure(failure, words), tint: "errorTint" })),
  };
}

function describeEscalation({ escalatedUsers, escalatedTeams }: StatusChange, words: Words): ReactNode {
  const users =
    !!escalatedUsers?.length &&
    say`user${escalatedUsers.length > 1 && "s"}: ${enumerate(escalatedUsers, (user) => <UserLink user={user} />)}`;
  const teams = !!escalatedTeams?.length && nameTeams(escalatedTeams, words);
  return say`${<Warning size={14} />} It has been escalated to the following ${users}${users && teams && "; and to the following "}${teams}.`;
}

function describeFailure(
  { reason, value, label }: NonNullable<StatusChange["failures"]>[number],
  { i18n }: Words,
): ReactNode {
  if (reason !== "STANDARD_TEST_FAILURE")
    return say`${<ThemedText color="important">🔔</ThemedText>} Alert for ${label}`;

  const looks: Record<string, [bullet: ReactNode, color: ColorName]> = {
    FAIL: [<RedAlert key="alert" size={14} />, "error"],
    PASS: ["✓", "success"],
  };
  const [bullet, color] = looks[value ?? ""] ?? ["🔔", "important"];
  return say`${(
    <ThemedText color={color}>
      {bullet} Inspection {value}
    </ThemedText>
  )} for ${quoteString2(i18n, label ?? "")}`;
}
