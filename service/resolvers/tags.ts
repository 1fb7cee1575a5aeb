/*
 * Reads and changes the tags of an organization. Creating and editing both clean the label first
 * and then look for another tag with the same name key, so that the comparison runs on the text
 * that would be stored. The two answer a duplicate differently: creating refuses, while editing
 * returns a failed result that carries the other tag. Archiving goes through the edit right.
 */
import type {
  IMutationArchiveTagArgs,
  IMutationCreateTagArgs,
  IMutationEditTagArgs,
  IPaginationInput,
} from "#/data/schema.generated";
import type { Context } from "../Context";
import type { OrganizationRow, TagRow } from "../data/rows";
import { mutation, refuse } from "../graphql/mutation";
import { fields, type Resolvers } from "../graphql/resolvers";
import { archived, created, freeText, given, own, title } from "../rules/input";
import { nameKey } from "../lists/sort";
import { isThere } from "../rules/isThere";
import { tokenized } from "../rules/text";
import { workOrderPage } from "./equipment";

/**
 * Compares by name key, not by the raw text, and passes over tags that `isThere` rejects, so their
 * labels can be used again.
 */
const sameLabel = ({ db, organizationId }: Context, label: string): TagRow | undefined =>
  db.tags.of(organizationId ?? 0).find((tag) => isThere(tag) && nameKey(tag.label) === nameKey(label));

export const tagResolvers: Resolvers = {
  Query: fields<unknown>({
    tag: (_, { id }: { id: number }, context) => context.find(context.db.tags, id),
  }),

  Organization: fields<OrganizationRow>({
    // Sorts by the rules of the locale on the label itself, whereas the search for duplicates uses
    // the name key.
    tags: ({ id }, _, { db }) =>
      db.tags
        .of(id)
        .filter(isThere)
        .toSorted((a, b) => a.label.localeCompare(b.label)),
  }),

  Tag: fields<TagRow>({
    description: ({ description }, _, context) => tokenized(description, context),
    creator: ({ creatorId }, _, { db }) => db.users.get(creatorId),
    workOrders: (tag, { pagination }: { pagination?: IPaginationInput | null }, context) =>
      workOrderPage(context, tag.organizationId, context.db.workOrdersOfTag.get(tag.id), pagination),
    canEdit: (_, __, { rights }) => rights.tags.edit,
    canArchive: (_, __, { rights }) => rights.tags.edit,
  }),

  Mutation: fields<unknown>({
    createTag: mutation(
      ({ tags }) => tags.create,
      ({ input }: IMutationCreateTagArgs, context) => {
        const label = title(input.tag.label, "label");
        // Must come before the write below, or the new tag would be found as its own duplicate.
        if (sameLabel(context, label)) refuse(`"${label}" exists already.`, "label", label);
        const description = freeText(input.tag.description);
        return { tag: context.db.tags.write({ ...created(context), label, description }) };
      },
    ),
    editTag: mutation(
      ({ tags }) => tags.edit,
      ({ input }: IMutationEditTagArgs, context) => {
        const { tags } = context.db;
        const before = own(context, tags, input.tagId);
        // Holds the checked values; a label that was not sent stays undefined, which the search
        // below relies on.
        const patch = {
          ...given("label", input.tag.label, (value) => title(value, "label")),
          ...given("description", input.tag.description, (value) => freeText(value)),
        };
        // Without a new label there is nothing to compare. Saving a tag under its present label
        // can find that very tag, which is why the ids are compared next.
        const duplicate = patch.label === undefined ? undefined : sameLabel(context, patch.label);
        // The client offers to go to the other one, so its id must reach it with the refusal.
        if (duplicate && duplicate.id !== before.id) {
          const error = {
            error: `"${duplicate.label}" exists already.`,
            fieldPath: "label",
            fieldValue: duplicate.label,
          };
          // Returned, not thrown through `refuse`, because the result has to hold the other tag
          // beside the error.
          return { success: false, errors: [error], duplicateTag: duplicate };
        }
        return { tag: tags.update(before, { ...patch, updatedAt: context.now() }) };
      },
    ),
    archiveTag: mutation(
      ({ tags }) => tags.edit,
      ({ tagId, archive }: IMutationArchiveTagArgs, context) => {
        const { tags } = context.db;
        return { tag: tags.update(own(context, tags, tagId), archived(context, archive)) };
      },
    ),
  }),
};
