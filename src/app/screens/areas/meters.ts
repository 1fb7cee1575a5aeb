import { screen, type Screens } from "#/app/screens/kinds";

export const meters = {
  "screens.meters": screen(),
  "screens.meter.create": screen(),
  "screens.meter.edit": screen(),
  "screens.meter.details": screen(),
  "screens.meter.reading.details": screen(),
  "screens.meter.picker": screen(),
  "screens.meter.triggers": screen(),
  "screens.meter.trigger.create": screen(),
  "screens.meter.trigger.edit": screen(),
  "screens.meter.unitSelect": screen(),
  "screens.meter.upcoming": screen(),
} satisfies Partial<Screens>;
