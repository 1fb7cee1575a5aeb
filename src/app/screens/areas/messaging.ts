import { screen, titleComponent, type Screens } from "#/app/screens/kinds";

export const messaging = {
  "screens.activitystream": screen(),
  "screens.conversations": screen(),
  "screens.conversation.create": screen(),
  "screens.conversation": screen(),
  "screens.conversation.details": screen(),
  "screens.conversation.members": screen(),
  "screens.conversation.edit": screen(),
  "topbar.conversation.header": titleComponent(),
} satisfies Partial<Screens>;
