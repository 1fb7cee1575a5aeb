import type { IWorkOrderQueryFilters } from "#/data/schema.generated";
import type { OrganizationRow } from "../data/rows";
import { fields, type Resolvers } from "../graphql/resolvers";
import { workOrderTest } from "../lists/filterWorkOrders";
import { pendingRequests, unreadConversations, unreadRequests, unreadWorkOrders } from "../rules/unread";

export const unreadResolvers: Resolvers = {
  Organization: fields<OrganizationRow>({ unreadCounts: (organization) => organization }),

  UserUnreadCounts: fields<OrganizationRow>({
    conversations: ({ id }, _, { db, userId }) => unreadConversations(db, userId, id).length,
    pendingWorkRequests: ({ id }, _, { db, userId }) => pendingRequests(db, userId, id).length,
    workRequests: ({ id }, _, { db, userId }) => unreadRequests(db, userId, id).length,
    workOrders: ({ id }, { filter }: { filter?: IWorkOrderQueryFilters | null }, { db, userId, world }) =>
      unreadWorkOrders(db, userId, id).filter(workOrderTest(db, id, filter ?? {}, world.clock.now())).length,
  }),
};
