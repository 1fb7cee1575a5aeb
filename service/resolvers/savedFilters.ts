/*
 * Stores work order filters that people save, either for themselves or for their whole
 * organization. The row's userId tells the two apart: null means shared, anything else names the
 * owner. Both lists read the same table and split it on that field, and saving and archiving use
 * it to decide who may act.
 */
import type {
  IMutationArchiveSavedWorkOrderFiltersArgs,
  IMutationSaveWorkOrderFiltersArgs,
} from "#/data/schema.generated";
import type { OrganizationRow, UserRow } from "../data/rows";
import { NOT_ALLOWED, everybody, mutation, refuse } from "../graphql/mutation";
import { fields, type Resolvers } from "../graphql/resolvers";
import { created, own, title } from "../rules/input";
import { page } from "../lists/page";

/**
 * Tests syntax only: the parsed value is thrown away and the text is stored as it came. Any JSON
 * value passes, even null or a bare number.
 */
function isJson(text: string): boolean {
  try {
    JSON.parse(text);
    return true;
  } catch {
    return false;
  }
}

export const savedFilterResolvers: Resolvers = {
  Organization: fields<OrganizationRow>({
    savedWorkOrderFilters: ({ id }, _, { db }) =>
      page(
        db.savedFilters
          .of(id)
          .filter(({ userId }) => userId === null)
          .toReversed(),
      ),
  }),

  User: fields<UserRow>({
    // Asking for another person's filters gives an empty page, not an error.
    savedWorkOrderFilters: ({ id }, _, { db, userId, organizationId }) =>
      page(
        db.savedFilters
          .of(organizationId ?? 0)
          .filter((row) => row.userId === id && id === userId)
          .toReversed(),
      ),
  }),

  Mutation: fields<unknown>({
    saveWorkOrderFilters: mutation(everybody, ({ input }: IMutationSaveWorkOrderFiltersArgs, context) => {
      const { db, userId, membership } = context;
      // A missing scope counts as private and is reported back as "USER".
      const isShared = input.scope === "ORGANIZATION";
      if (isShared && membership?.role !== "ADMIN") refuse(NOT_ALLOWED);
      if (!isJson(input.filters)) refuse("These filters can't be read.", "filters");
      const { id, organizationId } = created(context);
      return {
        scope: input.scope ?? "USER",
        filters: db.savedFilters.write({
          id,
          organizationId,
          userId: isShared ? null : userId,
          label: title(input.label, "label"),
          filters: input.filters,
          archivedAt: null,
        }),
      };
    }),
    archiveSavedWorkOrderFilters: mutation(
      everybody,
      ({ filtersId, archive }: IMutationArchiveSavedWorkOrderFiltersArgs, context) => {
        const { db, userId, membership } = context;
        const before = own(context, db.savedFilters, filtersId);
        // Shared filters belong to the admins, private ones to their owner alone, so an admin
        // can't archive a colleague's.
        const isOwn = before.userId === null ? membership?.role === "ADMIN" : before.userId === userId;
        if (!isOwn) refuse(NOT_ALLOWED);
        return { filters: db.savedFilters.update(before, { archivedAt: archive ? context.now() : null }) };
      },
    ),
  }),
};
