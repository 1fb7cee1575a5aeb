// One start of the app, as far as a rough day needs it. Loaded anew after each restart.

export { completeSignIn } from "#/auth/shared/session/completeSignIn";
export { logout } from "#/auth/shared/session/logout";
export { setCurrentEndpoints } from "#/config/endpoints";
export { Errand } from "#/data/graphql/Errand";
export { ensureOrganizationId, getGraphQLClient } from "#/data/graphql/client";
export { getAuthToken, getAuthUser } from "#/data/storage/sessionValues";
export { setHearsOfChanges } from "#/data/graphql/late/missedChanges";
export { upsertPendingMessage } from "#/data/store/pendingMessages";
export { persistor, store } from "#/data/store/store";
export { getUploader, initUploadFile } from "#/data/upload/uploader";
export { startOutbox } from "#/messaging/shared/outbox";
export { moveFileToWorkOrderFolder } from "#/offline/files/moveFileToWorkOrderFolder";
export { changeRowFiles } from "#/offline/pending/changeRowFiles";
export { recordChange } from "#/offline/shared/recordChange";
export { readPendingWorkOrder } from "#/offline/pending/pendingRecords";
export { resumeOfflineWork } from "#/offline/resumeOfflineWork";
export { syncPendingWorkOrders } from "#/offline/sync/syncPendingWorkOrders";
export { clearBrickedSyncingState } from "#/offline/shared/clearBrickedSyncingState";
export { getDelayedValues } from "#/workorders/details/procedure/DelayedValues";
export { getRowSaving } from "#/workorders/details/procedure/rowSaving";
export { recordUnsavedAnswers } from "#/workorders/details/procedure/recordUnsavedAnswers";
export { logTime } from "#/workorders/shared/time/logTime";
export { fetchAndCacheWorkOrder } from "#/offline/caching/fetchAndCacheWorkOrder";
