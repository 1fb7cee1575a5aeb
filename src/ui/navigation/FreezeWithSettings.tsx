import { type ComponentProps, type Context, type ReactNode, use } from "react";
import { FreezeWhileCovered } from "#/platform/navigation/FreezeWhileCovered";
import { StartingTabContext } from "#/platform/navigation/StartingTabContext";
import { AuthUserContext, AuthUserRefetchContext } from "#/session/AuthUserContext";
import { OrganizationExperimentalsContext } from "#/session/organizationExperimentals";
import { OrganizationFlagsContext } from "#/session/organizationFlags";
import { OrganizationPermissionsContext } from "#/session/organizationPermissions";
import { RequiredFieldsContext } from "#/session/requiredFields";
import { UserUnreadsContext } from "#/session/unreads";
import { WorkOrderPriorityLabelsContext } from "#/session/workOrderPriorityLabels";

/** Reads a context. Gives what provides its value again. */
function useHandedOn<Value>(Provider: Context<Value>): (content: ReactNode) => ReactNode {
  const value = use(Provider);
  return (content) => <Provider value={value}>{content}</Provider>;
}

/**
 * React tells stopped content of a changed context only as far as the first component that reads it. Therefore all
 * settings are read out here and provided again inside, where they change when the content goes on.
 */
export function FreezeWithSettings({ children, ...props }: ComponentProps<typeof FreezeWhileCovered>) {
  const settings = [
    useHandedOn(AuthUserContext),
    useHandedOn(AuthUserRefetchContext),
    useHandedOn(OrganizationExperimentalsContext),
    useHandedOn(OrganizationFlagsContext),
    useHandedOn(OrganizationPermissionsContext),
    useHandedOn(RequiredFieldsContext),
    useHandedOn(StartingTabContext),
    useHandedOn(UserUnreadsContext),
    useHandedOn(WorkOrderPriorityLabelsContext),
  ];
  return (
    <FreezeWhileCovered {...props}>
      {settings.reduce((content: ReactNode, provide) => provide(content), children)}
    </FreezeWhileCovered>
  );
}
