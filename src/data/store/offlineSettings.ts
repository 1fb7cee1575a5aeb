import { createAction } from "@reduxjs/toolkit";
import { useSelector } from "react-redux";
import { getCurrentOrganizationId, useCurrentOrganizationId } from "#/data/graphql/currentOrganization";
import { IOrganizationFlagState } from "#/data/schema.generated";
import type { ContextCache } from "#/data/store/contextCache";
import { makeReducer, merge, on } from "#/data/store/makeReducer";

/** Which work orders are kept on the device. The numbers are stored. */
export enum CACHE_SELECTOR {
  NONE = 0,
  ASSIGNED_TO_ME = 1,
  ASSIGNED_TO_ME_OR_TEAMS = 2,
}

/** When they are brought up to date; MANUAL: only on request. The numbers are stored. */
export enum CACHE_NETWORK {
  ANY_NETWORK = 0,
  WIFI = 1,
  MANUAL = 2,
}

export interface OfflineSettings {
  cache: CACHE_SELECTOR;
  network: CACHE_NETWORK;
  /** The person works offline, whatever the network is like. */
  isOffline: boolean;
  /** The start of the last successful caching. */
  lastSync?: string | null;
}

export const defaultOfflineState: OfflineSettings = {
  cache: CACHE_SELECTOR.ASSIGNED_TO_ME_OR_TEAMS,
  network: CACHE_NETWORK.ANY_NETWORK,
  isOffline: false,
};

export const updateOfflineSettings = createAction<Partial<OfflineSettings>>("Offline/UpdateSettings");
export const changeOfflineModeState = createAction<boolean>("Offline/ChangeOfflineModeState");

export const offlineSettings = makeReducer<OfflineSettings>(
  defaultOfflineState,
  on(updateOfflineSettings, merge),
  on(changeOfflineModeState, (state, isOffline) => ({ ...state, isOffline })),
);

interface State {
  offlineSettings: OfflineSettings;
  contextCache: ContextCache;
}

/**
 * Whether the app has to do without the service. Never where the organization has no offline mode, since there nobody
 * could turn it off.
 */
export function isOffline(
  { offlineSettings, contextCache: { flags } }: State,
  organizationId = getCurrentOrganizationId(),
): boolean {
  const flag = flags?.organizationId === organizationId ? flags.value.offlineMode : null;
  return offlineSettings.isOffline && !!flag && flag.state !== IOrganizationFlagState.Hide;
}

export function useIsOffline(): boolean {
  const organizationId = useCurrentOrganizationId();
  return useSelector((state: State) => isOffline(state, organizationId));
}
