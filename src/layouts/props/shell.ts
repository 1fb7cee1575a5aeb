import type { HomeTabId } from "#/layouts/tabs";
import type { ComponentLayout } from "#/platform/navigation/types";

/** What the service says about its maintenance. */
export interface StatusDocument {
  status?: string | null;
  /** When the service should be back. */
  eta?: string | null;
  message?: string | null;
}

export interface ShellScreenProps {
  "maintenance.main": StatusDocument;
  "unsupportedversion.main": object;
  "screens.authuserloader": object;
  "screens.switchingorganization": {
    toOrganizationId: number;
    /** Where to go once the switch is done: the tab, and what to open there, titled in the new organization's words. */
    navigation?: { tabName: HomeTabId; getScreen?: () => ComponentLayout | null | undefined };
  };
  "modals.orgswitcher": object;
  "screens.overview": object;
  "screens.workorders": object;
  "screens.workrequests": object;
  "screens.assets": object;
  "screens.conversations": object;
  "screens.settings": object;
  "topbar.workorder.searchbar": object;
  "topbar.settings": object;
  "screens.workstationmode": object;
  "screens.workstationmode.managepin": {
    hasPin: boolean;
    /** Runs when the new PIN is saved and the screen closed. */
    onComplete?: () => void;
  };
  "screens.workstationmode.userlist": object;
  "screens.workstationmode.login": {
    userId: number;
    userName: string;
    email?: string | null;
    phoneNumber?: string | null;
  };
}
