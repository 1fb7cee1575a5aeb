import { offlineFolder } from "#/platform/files/offlineFolder";

export const getBasePath = (): string => `${offlineFolder.documentsPath}/zl_offline`;

const getOrganizationPath = (organizationId: number): string => `${getBasePath()}/${organizationId}`;

export const getCachedPath = (organizationId: number): string =>
  `${getOrganizationPath(organizationId)}/wo_cached`;

export const getCachedWorkOrderPath = (organizationId: number, workOrderId: number): string =>
  `${getCachedPath(organizationId)}/${workOrderId}`;

export const getPendingPath = (organizationId: number): string =>
  `${getOrganizationPath(organizationId)}/wo_pending`;

export const getPendingWorkOrderPath = (organizationId: number, workOrderId: number): string =>
  `${getPendingPath(organizationId)}/${workOrderId}`;

/** Beside the base folder, which a sign-out deletes. */
export const getKeptBasePath = (): string => `${offlineFolder.documentsPath}/zl_offline_kept`;

export const getKeptPath = (userId: number): string => `${getKeptBasePath()}/${userId}`;

/** Other people name the files: a name must neither lead out of its folder nor be too long for it. */
export const toFileName = (name: string): string => name.replace(/[^\w.-]/g, "_").slice(-100);
