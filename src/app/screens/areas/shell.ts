/*
 * Ties the maintenance and unsupported version views to their imports; `bare` adds no store,
 * client or other globals.
 */
import { bare, type Screens } from "#/app/screens/kinds";

export const shell = {
  "maintenance.main": bare(() => import("#/app/gates/MaintenanceContainer")),
  "unsupportedversion.main": bare(() => import("#/app/gates/UnsupportedVersionContainer")),
} satisfies Partial<Screens>;
