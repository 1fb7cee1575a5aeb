import { screen, type Screens } from "#/app/screens/kinds";

export const people = {
  "screens.profile.view": screen(),
  "screens.profile.edit": screen(),
  "screens.profile.history": screen(),
  "screens.profile.activity.history": screen(),
  "screens.organization.teamspeople": screen(),
  "screens.inviteflow.contacts": screen(),
  "screens.inviteflow.add": screen(),
  "screens.assigneepicker": screen(
    async () => (await import("#/people/assigneePicker/AssigneePickerScreen")).AssigneePickerScreen,
  ),
  "modals.invitelinks": screen(),
} satisfies Partial<Screens>;
