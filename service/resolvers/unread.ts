import type { IWorkOrderQueryFilters } from "#/data/schema.generated";
import type { OrganizationRow } from "../data/rows";
import { fields, type Resolvers } from "../graphql/resolvers";
import { workOrderTest } from "../lists/filterWorkOrders";
import { isListed } from "../rules/workOrders";
import { pendingRequests, unreadConversations, unreadRequests, unreadWorkOrders } from "../rules/unread";

export const unreadResolvers: Resolvers = {
  Organization: fields<OrganizationRow>({ unreadCounts: (organization) => organization }),

  UserUnreadCounts: fields<OrganizationRow>({
    conversations: ({ id }, _, { db, userId }) => unreadConversations(db, userId, id).length,
    pendingWorkRequests: ({ id }, _, { db, userId }) => pendingRequests(db, userId, id).length,
    workRequests: ({ id }, _, { db, userId }) => unreadRequests(db, userId, id).length,
    workOrders({ id }, { filter }: { filter?: IWorkOrderQueryFilters | null }, { db, userId, world }) {
      const now = world.clock.now();
      const passes = workOrderTest(db, id, filter ?? {}, now);
      return unreadWorkOrders(db, userId, id).filter((row) => passes(row) && isListed(row, now.toISOString()))
        .length;
    },
  }),
};
