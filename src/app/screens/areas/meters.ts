import { screen, type Screens } from "#/app/screens/kinds";

export const meters = {
  "screens.meters": screen(async () => (await import("#/meters/list/MeterListScreen")).MeterListScreen),
  "screens.meter.create": screen(
    async () => (await import("#/meters/form/MeterCreateScreen")).MeterCreateScreen,
  ),
  "screens.meter.edit": screen(async () => (await import("#/meters/form/MeterEditScreen")).MeterEditScreen),
  "screens.meter.details": screen(
    async () => (await import("#/meters/details/MeterDetailsScreen")).MeterDetailsScreen,
  ),
  "screens.meter.reading.details": screen(
    async () =>
      (await import("#/meters/readings/details/MeterReadingDetailsScreen")).MeterReadingDetailsScreen,
  ),
  "screens.meter.picker": screen(
    async () => (await import("#/meters/picker/MeterPickerScreen")).MeterPickerScreen,
  ),
  "screens.meter.triggers": screen(
    async () => (await import("#/meters/triggers/list/MeterTriggerListScreen")).MeterTriggerListScreen,
  ),
  "screens.meter.trigger.create": screen(
    async () => (await import("#/meters/triggers/save/MeterTriggerCreateScreen")).MeterTriggerCreateScreen,
  ),
  "screens.meter.trigger.edit": screen(
    async () => (await import("#/meters/triggers/save/MeterTriggerEditScreen")).MeterTriggerEditScreen,
  ),
  "screens.meter.unitSelect": screen(
    async () => (await import("#/meters/form/MeterUnitSelectScreen")).MeterUnitSelectScreen,
  ),
  "screens.meter.upcoming": screen(
    async () =>
      (await import("#/meters/upcoming/MeterUpcomingWorkOrdersScreen")).MeterUpcomingWorkOrdersScreen,
  ),
} satisfies Partial<Screens>;
