import type { WorkOrderListFilters } from "#/workorders/list/WorkOrderListFilters";
import { isFilterKind } from "#/workorders/shared/filters/filterKinds";

/** Undefined if the text can't be read: other clients write it too. */
export function parseSavedFilters(text: string): WorkOrderListFilters | undefined {
  try {
    const parsed: unknown = JSON.parse(text);
    return areFilters(parsed) ? parsed : undefined;
  } catch {
    return undefined;
  }
}

/** Whether each kind that the app knows has the shape that it expects. */
export const areFilters = (value: unknown): value is WorkOrderListFilters =>
  isRecord(value) && Object.entries(value).every(([kind, chosen]) => hasShape(kind, chosen));

function hasShape(kind: string, chosen: unknown): boolean {
  if (chosen === undefined || chosen === null) return true;
  if (isFilterKind(kind)) return Array.isArray(chosen) && chosen.every(isChoice);
  if (kind === "assetNodes" || kind === "locationNodes")
    return Array.isArray(chosen) && chosen.every(isRecord);
  if (kind === "customFields") return isRecord(chosen) && Object.values(chosen).every(isRecord);
  return kind !== "title" || typeof chosen === "string";
}

const isChoice = (value: unknown) => typeof value === "string" || typeof value === "number";

const isRecord = (value: unknown): value is object =>
  typeof value === "object" && value !== null && !Array.isArray(value);
