/*
 * Provides the names of the fields an organization demands on a work order, through a context and
 * the query that fills it. The names arrive as plain strings; a guard narrows them to those listed
 * here.
 */
import { createContext, use } from "react";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { RequiredFieldsProviderQueryDocument } from "#/session/providers/RequiredFieldsProviderQuery.generated";

/**
 * `as const` keeps the literal names, from which the union type is derived. A name added here
 * extends the type and the guard together.
 */
const workOrderRequiredFieldsKeys = [
  "asset",
  "assignees",
  "attachments",
  "description",
  "dueDate",
  "location",
  "parts",
  "priority",
  "procedure",
  "recurrence",
  "requester",
  "status",
  "tags",
  "vendors",
] as const;

export type WorkOrderRequiredField = (typeof workOrderRequiredFieldsKeys)[number];

export const isValidRequiredWorkOrderField = (name: string): name is WorkOrderRequiredField =>
  workOrderRequiredFieldsKeys.some((key) => key === name);

interface RequiredFields {
  /** The fields without which no work order is saved. */
  workOrder: readonly string[];
}

/**
 * Serves both as the context's default and as the provider's fallback.
 */
export const defaultRequiredFields: RequiredFields = { workOrder: [] };

export const RequiredFieldsContext = createContext(defaultRequiredFields);

export const useRequiredFields = () => use(RequiredFieldsContext);

export const useRequiredFieldsProviderQuery = () =>
  useZLQuery(RequiredFieldsProviderQueryDocument, { fetchPolicy: "cache-first" }, { canWait: true });
