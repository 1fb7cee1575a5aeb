import { createAction } from "@reduxjs/toolkit";
import { useSelector } from "react-redux";
import type { IOrganizationFlagsProviderOrganizationFragment } from "#/data/fragments/OrganizationFlagsProviderOrganization.generated";
import type { IOrganizationPermissionsProviderOrganizationFragment } from "#/data/fragments/OrganizationPermissionsProviderOrganization.generated";
import type { IWorkOrderPriorityLabelsFragment } from "#/data/fragments/WorkOrderPriorityLabels.generated";
import { makeReducer, merge, on } from "#/data/store/makeReducer";

/** The last answer about an organization. It says nothing about another one. */
export interface CachedContext<Value> {
  organizationId: number;
  value: Value;
}

export type OrganizationFlags = NonNullable<IOrganizationFlagsProviderOrganizationFragment["flags"]>;
export type OrganizationPermissions = NonNullable<
  IOrganizationPermissionsProviderOrganizationFragment["permissions"]
>;
export type PriorityLabels = NonNullable<IWorkOrderPriorityLabelsFragment["workOrderPriorityLabels"]>;

export interface ContextCache {
  flags?: CachedContext<OrganizationFlags>;
  permissions?: CachedContext<OrganizationPermissions>;
  priorityLabels?: CachedContext<PriorityLabels>;
}

export const updateContextCache = createAction<Partial<ContextCache>>("ContextCache/Update");

export const contextCache = makeReducer<ContextCache>({}, on(updateContextCache, merge));

export const useContextCache = () =>
  useSelector((state: { contextCache: ContextCache }) => state.contextCache);
