import { screen, type Screens } from "#/app/screens/kinds";

export const people = {
  "screens.profile.view": screen(
    async () => (await import("#/people/profile/ProfileContainer")).ProfileContainer,
  ),
  "screens.profile.edit": screen(
    async () => (await import("#/people/profile/edit/ProfileEditScreen")).ProfileEditScreen,
  ),
  "screens.profile.history": screen(
    async () =>
      (await import("#/people/profile/activity/ProfileWorkOrderHistoryScreen")).ProfileWorkOrderHistoryScreen,
  ),
  "screens.profile.activity.history": screen(
    async () =>
      (await import("#/people/profile/activity/ProfileActivityHistoryScreen")).ProfileActivityHistoryScreen,
  ),
  "screens.organization.teamspeople": screen(
    async () => (await import("#/people/list/TeamsPeopleScreen")).TeamsPeopleScreen,
  ),
  "screens.inviteflow.contacts": screen(
    async () => (await import("#/people/shared/invite/InviteContactsScreen")).InviteContactsScreen,
  ),
  "screens.inviteflow.add": screen(
    async () => (await import("#/people/shared/invite/InviteManuallyScreen")).InviteManuallyScreen,
  ),
  "screens.assigneepicker": screen(
    async () => (await import("#/people/assigneePicker/AssigneePickerScreen")).AssigneePickerScreen,
  ),
  "modals.invitelinks": screen(
    async () =>
      (await import("#/people/shared/invite/link/InviteLinkModalContainer")).InviteLinkModalContainer,
  ),
} satisfies Partial<Screens>;
