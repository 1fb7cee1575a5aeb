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

/** Those for which only the service can tell which work orders pass them. */
export const getServiceFilters = (filters?: IWorkOrderQueryFilters | null) =>
  Object.entries(filters ?? {}).filter(
    ([name, value]) => value !== undefined && !testedOnDevice.includes(name),
  );

export const needsService = (filters: IWorkOrderQueryFilters): boolean =>
  getServiceFilters(filters).length > 0;
