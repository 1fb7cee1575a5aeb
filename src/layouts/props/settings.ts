import type { PickedTag, PickerProps } from "#/layouts/props/entities";

export enum ShowcasedSettings {
  GENERAL = 0,
  ADVANCED = 1,
}

export interface SettingsScreenProps {
  "screens.profile.settings": { userId: number };
  "screens.organization.edit": object;
  "screens.organization.settings": object;
  "screens.organization.settings.general": { showcasedSettings: ShowcasedSettings };
  "screens.organization.settings.advanced": { showcasedSettings: ShowcasedSettings };
  "screens.tags": object;
  "screens.tag.details": { tagId: number };
  "screens.tag.create": { defaultLabel?: string; onDone?: (tag: PickedTag) => void };
  "screens.tag.edit": { tagId: number };
  "screens.tag.multipicker": PickerProps<PickedTag>;
  "screens.offline.settings": object;
  "screens.offline.syncing": object;
  "screens.offline.syncing.workorder": { workOrderId: number };
}
