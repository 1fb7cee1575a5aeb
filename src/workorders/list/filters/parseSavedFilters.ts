import type { WorkOrderListFilters } from "#/workorders/list/WorkOrderListFilters";

/** Nothing where the text can't be read: other clients write it too. */
export function parseSavedFilters(text: string): WorkOrderListFilters | undefined {
  try {
    const parsed: unknown = JSON.parse(text);
    return typeof parsed === "object" && parsed !== null && !Array.isArray(parsed) ? parsed : undefined;
  } catch {
    return undefined;
  }
}
