import type { Context } from "../Context";
import { membershipOf } from "../Context";
import { visibleWorkOrders } from "./workOrders";

const PIECES =
  /(?<work>https?:\/\/[^\s/]+\/workorders\/(?<id>\d+))|(?<url>https?:\/\/[^\s<>"]*[^\s<>".,;:!?)])|(?<email>[\w.+-]+@[\w-]+(?:\.[\w-]+)+)|```(?<block>[\s\S]+?)```|`(?<code>[^`\n]+)`|(?<mention>@\p{Lu}[\p{L}-]+(?: \p{Lu}[\p{L}-]+)?)/gu;
/** What a roll of the dice leaves in a message. */
const ROLL = /^\/roll (\d+) = (\d+)$/;

/** A text with the pieces that clients show in their own way; nothing for an empty one. */
export function tokenized(text: string | null | undefined, context: Context) {
  return text ? { text, tokens2: () => cut(text, context) } : null;
}

function cut(text: string, context: Context): Record<string, unknown>[] {
  const roll = ROLL.exec(text);
  if (roll) return [{ __typename: "RollToken", value: text, max: Number(roll[1]), roll: Number(roll[2]) }];
  const tokens: Record<string, unknown>[] = [];
  const addText = (value: string) => value && tokens.push({ __typename: "TextToken", value });
  let end = 0;
  for (const match of text.matchAll(PIECES)) {
    addText(text.slice(end, match.index));
    tokens.push(toToken(match[0], match.groups ?? {}, context));
    end = match.index + match[0].length;
  }
  addText(text.slice(end));
  return tokens;
}

function toToken(value: string, found: Record<string, string | undefined>, context: Context) {
  const { work, id, url, email, block, code } = found;
  const pretty = value.replace(/^https?:\/\//, "");
  if (work) {
    return {
      __typename: "WorkOrderLinkToken",
      value,
      url: work,
      pretty,
      workOrderAccess: access(Number(id), context),
    };
  }
  if (url) return { __typename: "UrlToken", value, url, pretty };
  if (email) return { __typename: "EmailToken", value, email };
  if (block ?? code) return { __typename: "CodeBlockToken", value: (block ?? code)?.trim(), inline: !block };
  return { __typename: "MentionToken", value };
}

/** What somebody may know of a work order that a text or a reading names. */
export function access(id: number, { db, userId }: Context) {
  const row = db.workOrders.get(id);
  const isVisible = row && visibleWorkOrders(db, userId, row.organizationId)(row);
  return {
    id,
    canAccessOrganization: row !== undefined && membershipOf(db, userId, row.organizationId) !== undefined,
    seqId: row?.seqId,
    workOrder: isVisible ? row : null,
  };
}
