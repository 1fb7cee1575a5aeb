// One start of the app, as far as a rough day needs it. Loaded anew after each restart.

export { completeSignIn } from "#/auth/shared/completeSignIn";
export { logout } from "#/auth/shared/logout";
export { setCurrentEndpoints } from "#/config/endpoints";
export { getCurrentOrganizationId, setCurrentOrganizationId } from "#/data/graphql/currentOrganization";
export { getGraphQLClient } from "#/data/graphql/client";
export { getAuthToken, getAuthUser, setOrganizationId } from "#/data/storage/sessionValues";
export { upsertPendingMessage } from "#/data/store/pendingMessages";
export { persistor, store } from "#/data/store/store";
export { initUploadFile } from "#/data/upload/uploader";
export { moveFileToWorkOrderFolder } from "#/offline/files/moveFileToWorkOrderFolder";
export { changeRowFiles } from "#/offline/pending/changeRowFiles";
export { recordChange } from "#/offline/shared/recordChange";
export { resumeOfflineWork } from "#/offline/resumeOfflineWork";
export { syncPendingWorkOrders } from "#/offline/sync/syncPendingWorkOrders";
export { clearBrickedSyncingState } from "#/offline/shared/clearBrickedSyncingState";
export { fetchAndCacheWorkOrder } from "#/offline/caching/fetchAndCacheWorkOrder";
