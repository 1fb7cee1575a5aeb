/*
 * Reads an organization's synchronization from the store; its id picks the entry, so a hook gives
 * undefined where there is none, which `getFailedIds` takes as an empty record.
 */
import { useSelector } from "react-redux";
import type { OfflineSyncing, SyncState } from "#/data/store/offlineSyncing";

interface State {
  offlineSyncing: OfflineSyncing;
}

export const useOfflineSyncingMeta = (organizationId: number) =>
  useSelector((state: State) => state.offlineSyncing.syncingMeta[organizationId]);

export const useOfflineSyncingData = (organizationId: number) =>
  useSelector((state: State) => state.offlineSyncing.syncData[organizationId]);

export const useOfflineSyncingState = (organizationId: number) => ({
  syncingMeta: useOfflineSyncingMeta(organizationId),
  syncingData: useOfflineSyncingData(organizationId),
  attachmentData: useSelector((state: State) => state.offlineSyncing.attachmentData[organizationId]),
});

/** The work orders whose last attempt has failed. */
export const getFailedIds = (syncingData: Record<string, SyncState> = {}): number[] =>
  Object.entries(syncingData).flatMap(([id, { error }]) => (error ? [Number(id)] : []));

/**
 * Goes by the step, whereas `getFailedIds` goes by `error`: a conflict without an error counts
 * only here.
 */
export const hasFailed = ({ step }: SyncState): boolean => step === "ERRORED" || step === "HAS_CONFLICT";
