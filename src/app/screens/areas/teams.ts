import { screen, type Screens } from "#/app/screens/kinds";

export const teams = {
  "screens.team.create": screen(),
  "screens.team.details": screen(),
  "screens.team.members.list": screen(),
  "screens.team.locations.list": screen(),
  "screens.team.assets.list": screen(),
  "screens.team.edit": screen(),
  "screens.team.members.add": screen(),
  "screens.team.locations.manage": screen(),
  "screens.team.assets.manage": screen(),
} satisfies Partial<Screens>;
