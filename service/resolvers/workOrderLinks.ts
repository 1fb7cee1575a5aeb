import type { WorkOrderRow, WorkOrderTemplateRow } from "../data/rows";
import { fields } from "../graphql/resolvers";

/** What a work order names, and so does the template from which a meter makes one. */
export const workOrderLinks = fields<WorkOrderRow | WorkOrderTemplateRow>({
  asset: ({ assetId }, _, { db }) => db.assets.get(assetId),
  location: ({ locationId }, _, { db }) => db.locations.get(locationId),
  assignees: ({ assigneeIds }, _, { db }) => db.users.many(assigneeIds),
  teams: ({ teamIds }, _, { db }) => db.teams.many(teamIds),
  tags: ({ tagIds }, _, { db }) => db.tags.many(tagIds),
  vendors: ({ vendorIds }, _, { db }) => db.vendors.many(vendorIds),
});
