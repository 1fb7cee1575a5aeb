/*
 * Ties the profile, people, invite and assignee picker screens to functions that import their
 * code.
 */
import { screen, type Screens } from "#/app/screens/kinds";

/**
 * `screens.inviteflow.add` and `screens.inviteflow.contacts` are easily confused with the names
 * that start with `screens.onboarding.inviteflow`: those belong to the onboarding table and load
 * other modules, so a change here doesn't reach them.
 */
export const people = {
  "screens.profile.view": screen(() => import("#/people/profile/ProfileContainer")),
  "screens.profile.edit": screen(() => import("#/people/profile/edit/ProfileEditScreen")),
  "screens.profile.history": screen(() => import("#/people/profile/activity/ProfileWorkOrderHistoryScreen")),
  "screens.profile.activity.history": screen(
    () => import("#/people/profile/activity/ProfileActivityHistoryScreen"),
  ),
  "screens.organization.teamspeople": screen(() => import("#/people/list/TeamsPeopleScreen")),
  "screens.inviteflow.contacts": screen(() => import("#/people/shared/invite/InviteContactsScreen")),
  "screens.inviteflow.add": screen(() => import("#/people/shared/invite/InviteManuallyScreen")),
  "screens.assigneepicker": screen(() => import("#/people/assigneePicker/AssigneePickerScreen")),
  "modals.invitelinks": screen(() => import("#/people/shared/invite/link/InviteLinkModalContainer")),
} satisfies Partial<Screens>;
