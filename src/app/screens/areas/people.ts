import { screen, type Screens } from "#/app/screens/kinds";

export const people = {
  "screens.profile.view": screen(),
  "screens.profile.edit": screen(),
  "screens.profile.history": screen(),
  "screens.profile.activity.history": screen(),
  "screens.organization.teamspeople": screen(),
  "screens.inviteflow.contacts": screen(
    async () => (await import("#/people/invite/InviteContactsScreen")).InviteContactsScreen,
  ),
  "screens.inviteflow.add": screen(
    async () => (await import("#/people/invite/InviteManuallyScreen")).InviteManuallyScreen,
  ),
  "screens.assigneepicker": screen(
    async () => (await import("#/people/assigneePicker/AssigneePickerScreen")).AssigneePickerScreen,
  ),
  "modals.invitelinks": screen(
    async () => (await import("#/people/invite/link/InviteLinkModalContainer")).InviteLinkModalContainer,
  ),
} satisfies Partial<Screens>;
