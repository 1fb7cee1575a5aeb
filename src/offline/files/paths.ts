import { persistor } from "#/data/store/store";
import { offlineFolder } from "#/platform/files/offlineFolder";

/** All that a person leaves on this device lies in it, apart from what the store holds. */
export const getPersonPath = (userId = persistor.getPersonId()): string =>
  `${offlineFolder.documentsPath}/people/${userId ?? 0}`;

export const getBasePath = (): string => `${getPersonPath()}/zl_offline`;

const getOrganizationPath = (organizationId: number): string => `${getBasePath()}/${organizationId}`;

export const getCachedPath = (organizationId: number): string =>
  `${getOrganizationPath(organizationId)}/wo_cached`;

export const getCachedWorkOrderPath = (organizationId: number, workOrderId: number): string =>
  `${getCachedPath(organizationId)}/${workOrderId}`;

export const getPendingPath = (organizationId: number): string =>
  `${getOrganizationPath(organizationId)}/wo_pending`;

export const getPendingWorkOrderPath = (organizationId: number, workOrderId: number): string =>
  `${getPendingPath(organizationId)}/${workOrderId}`;

/** The files of the messages that wait to be sent. */
export const getMessageFilesPath = (): string => `${getPersonPath()}/messages`;

/** Other people name the files: a name must neither lead out of its folder nor be too long for it. */
export const toFileName = (name: string): string => name.replace(/[^\w.-]/g, "_").slice(-100);
