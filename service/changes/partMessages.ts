/*
 * Turns a change to a part into the sentences of its history, and decides whether teams have to
 * hear of a shortage. Each changed field gives its own message, compared between the row before
 * and after. Escalation looks for the crossing, not the state: with a minimum of 5, going from 6
 * to 4 names the teams, but going on from 4 to 3 doesn't.
 */
import type { Entry } from "../data/Table";
import type { MessageExtra, PartRow } from "../data/rows";
import type { Described } from "./workOrderMessages";

const quote = (text: string) => `“${text}”`;
/**
 * Amounts are whole cents: 1250 reads "12.50" and 0 reads "0.00". Only null reads "nothing".
 */
const money = (cents: number | null) => (cents === null ? "nothing" : (cents / 100).toFixed(2));

/** The teams to tell when a part has just run short. */
export const escalation = (part: PartRow, before: number): Pick<MessageExtra, "teamIds"> =>
  part.availableQuantity < part.minimumQuantity && before >= part.minimumQuantity
    ? { teamIds: part.teamIds }
    : {};

/** What the history of a part says about an edit. Stock that moved otherwise tells of it where it moved. */
export function describePartChange({ before, after }: Entry<PartRow>, isEdit: boolean): Described[] {
  // A new part has nothing to compare with, so its creation is the only message.
  if (!before) return [{ type: "SystemPartCreatedMessage", text: "created this part." }];
  // Each entry is a message or false, and their order is the order in the history. The quantity
  // counts only for an edit, or stock used by a work order would be told twice.
  const messages: (Described | false)[] = [
    before.name !== after.name && {
      type: "SystemPartNameChangedMessage",
      text: `changed the name from ${quote(before.name)} to ${quote(after.name)}.`,
    },
    before.description !== after.description && {
      type: "SystemPartDescriptionChangedMessage",
      text: "changed the description.",
    },
    before.area !== after.area && {
      type: "SystemPartAreaChangedMessage",
      text: after.area ? `moved it to ${quote(after.area)}.` : "removed the area.",
    },
    before.unitCost !== after.unitCost && {
      type: "SystemPartUnitCostChangedMessage",
      text: `changed the unit cost from ${money(before.unitCost)} to ${money(after.unitCost)}.`,
    },
    before.barcode !== after.barcode && { type: "SystemPartSkuChangedMessage", text: "changed the code." },
    isEdit &&
      before.availableQuantity !== after.availableQuantity && {
        type: "SystemPartAvailableQuantityChangedMessage",
        text: `changed the quantity in stock from ${before.availableQuantity} to ${after.availableQuantity}.`,
        extra: {
          old: before.availableQuantity,
          new: after.availableQuantity,
          ...escalation(after, before.availableQuantity),
        },
      },
    before.minimumQuantity !== after.minimumQuantity && {
      type: "SystemPartMinimumQuantityChangedMessage",
      text: `changed the minimum quantity from ${before.minimumQuantity} to ${after.minimumQuantity}.`,
      extra: { old: before.minimumQuantity, new: after.minimumQuantity },
    },
    before.archivedAt === null &&
      after.archivedAt !== null && { type: "SystemPartArchivedMessage", text: "deleted this part." },
  ];
  return messages.filter((message) => message !== false);
}
