/*
 * Turns the failed and flagged checks of an inspection into two drafts, one for a repair work
 * order and one for the procedure to fill in there. The findings are picked from the inspection's
 * form, and the rest is looked up from the inspected row. It writes no rows itself, so the result
 * is a proposal.
 */
import type { Context } from "../Context";
import type { WorkOrderRow } from "../data/rows";

/** The proposal for a work order that repairs what an inspection found. */
export function correctiveAction({ db }: Context, inspected: WorkOrderRow) {
  // An inspection without a form leaves this empty; the drafts then have no description and no
  // rows.
  const findings = (db.forms.get(inspected.formId)?.rows ?? []).filter(
    ({ type, value }) => type === "RADIO_STANDARD_TEST" && (value === "FAIL" || value === "FLAG"),
  );
  // One FAIL among several FLAGs is enough for HIGH.
  const hasFailure = findings.some(({ value }) => value === "FAIL");
  return {
    correctiveActionForId: inspected.id,
    workOrderDraft: {
      title: `Repair: ${inspected.title}`.slice(0, 255),
      description: findings.map(({ label, notes }) => (notes ? `${label}: ${notes}` : label)).join("\n"),
      priority: hasFailure ? ("HIGH" as const) : ("MEDIUM" as const),
      dueDate: null,
      asset: db.assets.get(inspected.assetId),
      location: db.locations.get(inspected.locationId),
      assignees: db.users.many(inspected.assigneeIds),
      teams: db.teams.many(inspected.teamIds),
      tags: db.tags.many(inspected.tagIds),
      vendors: db.vendors.many(inspected.vendorIds),
      vendorIds: inspected.vendorIds,
      thumbnail: db.attachments.get(inspected.thumbnailId),
      attachments: findings.flatMap(({ valueAttachmentIds }) => db.attachments.many(valueAttachmentIds)),
    },
    procedureDraft: {
      title: "Repaired",
      description: "",
      rows: findings.map(({ id, label, type, attachmentId, meterId, isDateAndTime }) => ({
        id,
        label,
        type,
        attachmentId,
        attachment: db.attachments.get(attachmentId),
        meterId,
        isDateAndTime,
      })),
    },
  };
}
