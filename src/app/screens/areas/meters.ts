/*
 * Ties the screens for meters, their readings and their triggers to functions that import their
 * code, so that building this table loads none of them.
 */
import { screen, type Screens } from "#/app/screens/kinds";

/**
 * Keys are compared letter by letter: `screens.meter.unitSelect` has a capital that its neighbours
 * lack, and code that opens it must spell it the same way. `screens.meters` is also named in
 * `loadOfflineScreens`.
 */
export const meters = {
  "screens.meters": screen(() => import("#/meters/list/MeterListScreen")),
  "screens.meter.create": screen(() => import("#/meters/form/MeterCreateScreen")),
  "screens.meter.edit": screen(() => import("#/meters/form/MeterEditScreen")),
  "screens.meter.details": screen(() => import("#/meters/details/MeterDetailsScreen")),
  "screens.meter.reading.details": screen(
    () => import("#/meters/readings/details/MeterReadingDetailsScreen"),
  ),
  "screens.meter.picker": screen(() => import("#/meters/picker/MeterPickerScreen")),
  "screens.meter.triggers": screen(() => import("#/meters/triggers/list/MeterTriggerListScreen")),
  "screens.meter.trigger.create": screen(() => import("#/meters/triggers/save/MeterTriggerCreateScreen")),
  "screens.meter.trigger.edit": screen(() => import("#/meters/triggers/save/MeterTriggerEditScreen")),
  "screens.meter.unitSelect": screen(() => import("#/meters/form/MeterUnitSelectScreen")),
  "screens.meter.upcoming": screen(() => import("#/meters/upcoming/MeterUpcomingWorkOrdersScreen")),
} satisfies Partial<Screens>;
