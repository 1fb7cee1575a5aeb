import { bare, type Screens } from "#/app/screens/kinds";

export const shell = {
  "maintenance.main": bare(
    async () => (await import("#/app/gates/MaintenanceContainer")).MaintenanceContainer,
  ),
  "unsupportedversion.main": bare(
    async () => (await import("#/app/gates/UnsupportedVersionContainer")).UnsupportedVersionContainer,
  ),
} satisfies Partial<Screens>;
