/*
 * Answers which tutorial steps a user still has to see, records the finished ones, and switches an
 * organization's demo records on and off. A user row keeps lists of finished steps by tutorial
 * name; the UserTutorials fields subtract such a list from the steps in question, and
 * updateUserTutorials adds to it. Starting the demo mode creates records through addDemo, and
 * stopping it clears their demo mark and archives them on request. Both set demoMode on the
 * organization to match.
 */
import type {
  IMutationStartDemoModeArgs,
  IMutationStopDemoModeArgs,
  IMutationUpdateUserTutorialsArgs,
  IMutationVerifyUserEmailThroughCampaignArgs,
  ITutorialInput,
} from "#/data/schema.generated";
import { addDemo } from "../rules/demo";
import { isEmailAddress } from "../rules/emailAddress";
import type { UserRow } from "../data/rows";
import { admins, everybody, mutation, refuse } from "../graphql/mutation";
import { fields, type Resolvers } from "../graphql/resolvers";
import { archived, own } from "../rules/input";
import { normalize } from "../rest/signIn";

/** Stands for every step of a tutorial that is over. */
const ALL = "*";

/**
 * With the steps A, B and C supported and A stored as done, the answer is B and C. Once the stored
 * list holds ALL, nothing remains, even if the client supports new steps. A tutorial without a
 * stored list counts as not begun. A caller that passes steps itself overrides the client's list.
 */
const remaining = (
  { tutorials }: UserRow,
  tutorial: string,
  { supportedSteps }: ITutorialInput,
  steps = supportedSteps ?? [],
) => {
  const done = tutorials[tutorial] ?? [];
  return {
    remainingSteps: done.includes(ALL) ? [] : steps.filter((step) => !done.includes(step)),
    mandatory: false,
  };
};

/**
 * Rows archived before the demo ends don't count, so stopDemoMode neither changes nor reports
 * them.
 */
const isDemo = (row: { isDemo: boolean; archivedAt: string | null }) => row.isDemo && !row.archivedAt;

export const onboardingResolvers: Resolvers = {
  User: fields<UserRow>({
    // Hands the whole row on, because the UserTutorials fields read the stored lists from it.
    tutorials: (user) => user,
    // Without a membership the role test fails as well, so the answer is null and not an error.
    nextOnboardingStep: ({ onboardingCompleted }, _, { world, membership }) =>
      onboardingCompleted || membership?.role !== "ADMIN" ? null : world.onboarding.nextStep,
    tipsAndNews: () => [
      {
        key: "NATIVE_FILTER",
        forceShow: false,
        header: "Find it faster",
        messages: [
          { header: "Saved filters", message: "Keep the filters that you use often and pick them later." },
        ],
      },
    ],
  }),

  UserTutorials: fields<UserRow>({
    onboarding: (user, { input }: { input: ITutorialInput }) => remaining(user, "ONBOARDING", input),
    // The one step is fixed here, so the client's supported steps play no part.
    reopenAppModal: (user, { input }: { input: ITutorialInput }) =>
      remaining(user, "REOPEN_APP_MODAL", input, ["REOPEN"]),
    overviewFirstSteps: (user, { input }: { input: ITutorialInput }) =>
      remaining(user, "OVERVIEW_FIRST_STEPS", input),
  }),

  Mutation: fields<unknown>({
    updateUserTutorials: mutation(everybody, ({ input }: IMutationUpdateUserTutorialsArgs, { db, user }) => {
      const { tutorialId, completedSteps, remainingSteps } = input;
      if (!user || !tutorialId) refuse("Please name the tutorial.", "tutorialId");
      // A step sent twice is stored twice. That doesn't change any answer, as remaining only tests
      // whether a step is included.
      const done = [...(user.tutorials[tutorialId] ?? []), ...(completedSteps ?? [])];
      // Only an empty list ends the tutorial; a null or absent one leaves it open. With A stored,
      // B completed and an empty list of remaining steps, the row ends up with A, B and ALL.
      const isOver = remainingSteps?.length === 0;
      const tutorials = { ...user.tutorials, [tutorialId]: isOver ? [...done, ALL] : done };
      return { user: db.users.update(user, { tutorials }) };
    }),
    verifyUserEmailThroughCampaign: mutation(
      everybody,
      ({ input }: IMutationVerifyUserEmailThroughCampaignArgs, { db, user, world }) => {
        const email = normalize(input.email ?? "") || (user?.email ?? "");
        if (!user || !isEmailAddress(email)) refuse("This is no valid email address.", "email", email);
        // Finding the user's own row is no conflict, so the link can be requested again for the
        // same address.
        const [owner] = db.usersByCredential.get(email);
        if (owner && owner.id !== user.id) refuse("This email address is taken already.", "email", email);
        world.received.note("emails", { to: email, subject: "Your link", text: input.campaign ?? "" });
        return { user: db.users.update(user, { email, verifiedEmail: "VERIFICATION_SENT" }) };
      },
    ),
    startDemoMode: mutation(admins, ({ organizationId }: IMutationStartDemoModeArgs, context) => {
      const { organizations } = context.db;
      const before = own(context, organizations, organizationId);
      if (before.demoMode) refuse("The demo mode is on already.");
      const items = addDemo(context);
      // Read again after addDemo, so that the update starts from what the table holds by then and
      // not from the earlier row.
      const now = organizations.get(organizationId) ?? before;
      return { organization: organizations.update(now, { demoMode: true }), ...items };
    }),
    stopDemoMode: mutation(admins, ({ organizationId, archive }: IMutationStopDemoModeArgs, context) => {
      const { db } = context;
      const before = own(context, db.organizations, organizationId);
      // Without archive the demo rows stay as ordinary records with a new updatedAt. The mark
      // isDemo is cleared in both cases, so a later stop doesn't pick them up again.
      const patch = archive ? archived(context, true) : { updatedAt: context.now() };
      const organization = db.organizations.update(before, { demoMode: false });
      const items = {
        workOrders: db.workOrders
          .of(organizationId)
          .filter(isDemo)
          .map((row) => db.workOrders.update(row, { ...patch, isDemo: false })),
        assets: db.assets
          .of(organizationId)
          .filter(isDemo)
          .map((row) => db.assets.update(row, { ...patch, isDemo: false })),
        locations: db.locations
          .of(organizationId)
          .filter(isDemo)
          .map((row) => db.locations.update(row, { ...patch, isDemo: false })),
      };
      // Clients take what the answer lists out of their lists.
      return { organization, ...(archive ? items : { workOrders: [], assets: [], locations: [] }) };
    }),
  }),
};
