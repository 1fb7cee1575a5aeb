/*
 * Creates an organization with the caller as its administrator, and lets administrators edit one.
 * Creation writes the row first, because the membership, the user's organization and the context
 * all need its id. Editing checks all settings and values before its single update, so a refused
 * input leaves the row as it was.
 */
import type { IMutationCreateOrganizationArgs, IMutationEditOrganizationArgs } from "#/data/schema.generated";
import { addMember, blankOrganization } from "../data/newRows";
import type { OrganizationRow } from "../data/rows";
import { admins, everybody, mutation, refuse } from "../graphql/mutation";
import { fields, type Resolvers } from "../graphql/resolvers";
import { given, own, title } from "../rules/input";
import { settings } from "../rules/settings";

const SETUP_TIME = 3000;

export const organizationChangeResolvers: Resolvers = {
  Mutation: fields<unknown>({
    createOrganization: mutation(everybody, ({ input }: IMutationCreateOrganizationArgs, context) => {
      const { db, userId, user, world } = context;
      const at = context.now();
      const { timeZone, locale } = input.localizationInformation ?? {};
      const blank = blankOrganization(db.nextId(), title(input.organization?.name), at);
      const organization = db.organizations.write({
        ...blank,
        img: input.organization?.img ?? "",
        timeZone: timeZone ?? blank.timeZone,
        locale: locale ?? blank.locale,
      });
      addMember(db, organization.id, userId, "ADMIN", at);
      if (user) db.users.update(user, { organizationId: organization.id });
      // The answer is about the new organization.
      context.organizationId = organization.id;
      const nextOnboardingStep = world.onboarding.nextStep;
      return { organization, nextOnboardingStep, showSetupAnimation: { duration: SETUP_TIME } };
    }),
    editOrganization: mutation(admins, ({ input }: IMutationEditOrganizationArgs, context) => {
      const { organizations } = context.db;
      const before = own(context, organizations, input.organizationId);
      const { name, img, industryTypeId, settings: changed } = input.organization;
      const { currency, dateFormatLocale } = input.localizationInformation ?? {};
      // Starts from a copy of the stored settings, so those missing from the input keep their
      // values. If an id comes twice, the last value wins.
      const values: Record<string, string> = { ...before.settings };
      for (const { id, value } of changed ?? []) {
        // An unknown id refuses the whole edit, including valid settings earlier in the list, as
        // nothing has been written yet.
        if (!settings.some((setting) => setting.id === id))
          refuse("There is no such setting.", "settings", id);
        values[id] = value;
      }
      const patch: Partial<OrganizationRow> = {
        ...given("name", name, (value) => title(value)),
        ...given("img", img, (value) => value ?? ""),
        ...given("industryId", industryTypeId, (value) => value),
        ...given("dateFormatLocale", dateFormatLocale, (value) => value),
        ...given("currency", currency, (value) => {
          // Tests the form only: EUR passes, while eur, EURO and an empty value are refused. The
          // organization's currency symbol is worked out with Intl.NumberFormat, which throws for
          // a malformed code.
          if (!value || !/^[A-Z]{3}$/.test(value))
            refuse("There is no such currency.", "currency", value ?? "");
          return value;
        }),
      };
      return {
        organization: organizations.update(before, { ...patch, settings: values, updatedAt: context.now() }),
      };
    }),
  }),
};
