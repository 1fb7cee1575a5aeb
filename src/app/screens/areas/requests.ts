import { screen, type Screens } from "#/app/screens/kinds";

export const requests = {
  "screens.workrequests": screen(),
  "screens.workrequest.create": screen(),
  "screens.workrequest.edit": screen(),
  "screens.workrequest.details": screen(),
  "screens.workrequest.reject": screen(),
} satisfies Partial<Screens>;
