/*
 * Three containers each run one query about the signed-in person's organization and hand the
 * result down through a React context. None of them holds its children back while the query runs:
 * the context carries a fallback until the answer is there, and also when the answer names no
 * organization.
 */
import type { PropsWithChildren } from "react";
import {
  OrganizationExperimentalsContext,
  useOrganizationExperimentalsQuery,
} from "#/session/organizationExperimentals";
import {
  defaultRequiredFields,
  RequiredFieldsContext,
  useRequiredFieldsProviderQuery,
} from "#/session/requiredFields";
import {
  useWorkOrderPriorityLabelsProviderQuery,
  WorkOrderPriorityLabelsContext,
} from "#/session/workOrderPriorityLabels";

export function RequiredFieldsProviderContainer({ children }: PropsWithChildren) {
  const { data } = useRequiredFieldsProviderQuery();
  // Falls back to an empty list, so no field is demanded while nothing is known.
  const requiredFields = data?.me?.organization?.requiredFields ?? defaultRequiredFields;
  return <RequiredFieldsContext value={requiredFields}>{children}</RequiredFieldsContext>;
}

export function WorkOrderPriorityLabelsProviderContainer({ children }: PropsWithChildren) {
  const { data } = useWorkOrderPriorityLabelsProviderQuery();
  return (
    <WorkOrderPriorityLabelsContext value={data?.me?.organization?.workOrderPriorityLabels ?? null}>
      {children}
    </WorkOrderPriorityLabelsContext>
  );
}

/**
 * One shared object for all renders. A literal `{}` in the JSX would be a new context value on
 * each render and make all consumers render again.
 */
const NONE = {};

export function OrganizationExperimentalsProviderContainer({ children }: PropsWithChildren) {
  const { data } = useOrganizationExperimentalsQuery();
  return (
    <OrganizationExperimentalsContext value={data?.me?.organization ?? NONE}>
      {children}
    </OrganizationExperimentalsContext>
  );
}
