import { useDispatch, useSelector } from "react-redux";
import { appActions } from "#/data/appActions";
import { IOrganizationFlagState } from "#/data/schema.generated";
import {
  changeOfflineModeState,
  defaultOfflineState,
  type OfflineSettings,
  updateOfflineSettings,
} from "#/data/store/offlineSettings";
import { useOrganizationFlags } from "#/session/organizationFlags";

interface OfflineSettingsState {
  /** The defaults, which say "online", where the organization has no offline mode. */
  settings: OfflineSettings;
  isOfflineAllowed: boolean;
  updateSettings: (changes: Partial<OfflineSettings>) => void;
  /** Returns at once. Synchronizing and caching go on in the background. */
  setIsOffline: (isOffline: boolean) => void;
}

/** Not while the organization's flags are unknown. */
export function useIsOfflineAllowed(): boolean {
  const { offlineMode } = useOrganizationFlags();
  return !!offlineMode && offlineMode.state !== IOrganizationFlagState.Hide;
}

export function useOfflineSettingsState(): OfflineSettingsState {
  const dispatch = useDispatch();
  const stored = useSelector((state: { offlineSettings: OfflineSettings }) => state.offlineSettings);
  const isOfflineAllowed = useIsOfflineAllowed();
  const settings = isOfflineAllowed ? stored : defaultOfflineState;
  return {
    settings,
    isOfflineAllowed,
    updateSettings: (changes) => void dispatch(updateOfflineSettings(changes)),
    setIsOffline: (isOffline) => {
      dispatch(changeOfflineModeState(isOffline));
      appActions.offlineModeChanged(isOffline, settings);
    },
  };
}
