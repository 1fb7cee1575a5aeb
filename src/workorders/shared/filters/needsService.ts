import type { IWorkOrderQueryFilters } from "#/data/schema.generated";

/** What the rows on the device can be tested for. */
const testedOnDevice: readonly string[] = [
  "assets",
  "assignees",
  "dueDateInterval",
  "hasDueDate",
  "includeCanceled",
  "isOverdue",
  "locations",
  "not",
  "priorities",
  "requesters",
  "searchQuery",
  "statuses",
  "tags",
  "teams",
  "type",
  "vendors",
] satisfies (keyof IWorkOrderQueryFilters)[];

/** Whether only the service can tell which work orders pass the filters. */
export const needsService = (filters: IWorkOrderQueryFilters): boolean =>
  Object.entries(filters).some(([name, value]) => value !== undefined && !testedOnDevice.includes(name));
