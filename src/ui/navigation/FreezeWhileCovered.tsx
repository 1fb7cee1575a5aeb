import { type Context, type ReactNode, use, useEffect, useState } from "react";
import { Freeze } from "react-freeze";
import { useIsCovered, useIsInOtherTab } from "#/platform/navigation/hooks";
import { HostScreenContext } from "#/platform/navigation/HostScreen";
import { StartingTabContext } from "#/platform/navigation/StartingTabContext";
import { AuthUserContext, AuthUserRefetchContext } from "#/session/AuthUserContext";
import { OrganizationExperimentalsContext } from "#/session/organizationExperimentals";
import { OrganizationFlagsContext } from "#/session/organizationFlags";
import { OrganizationPermissionsContext } from "#/session/organizationPermissions";
import { RequiredFieldsContext } from "#/session/requiredFields";
import { UserUnreadsContext } from "#/session/unreads";
import { WorkOrderPriorityLabelsContext } from "#/session/workOrderPriorityLabels";

/** Longer than the transition, in which the covered screen is still in sight. */
const TRANSITION = 500;

/** Reads a context. Gives what provides its value again. */
function useHandedOn<Value>(Provider: Context<Value>): (content: ReactNode) => ReactNode {
  const value = use(Provider);
  return (content) => <Provider value={value}>{content}</Provider>;
}

interface Props {
  componentId: string;
  children: ReactNode;
}

/**
 * Stops rendering its content while another screen covers it, and keeps its state and scroll position. What is
 * around it stays live. In a tab that nobody has opened yet the content isn't even built.
 *
 * React tells stopped content of a changed context only as far as the first component that reads it. Therefore all
 * settings are read out here and provided again inside, where they change when the content goes on.
 *
 * When a link opens a screen right at the start, the tab's first screen is covered before anybody has seen it. It runs
 * all the same until it has been seen: it listens for the tap on its tab that leads back to it.
 */
export function FreezeWhileCovered({ componentId, children }: Props) {
  // A title component may have an id of its own, and shares the fate of its screen.
  const screenId = use(HostScreenContext) ?? componentId;
  const isCovered = useIsCovered(screenId);
  const isInOtherTab = useIsInOtherTab(screenId);
  const [wasSeen, setSeen] = useState(!isCovered);
  if (!wasSeen && !isCovered) setSeen(true);

  const mayRest = wasSeen ? isCovered : isInOtherTab;
  const [isFrozen, setFrozen] = useState(mayRest);
  if (isFrozen && !mayRest) setFrozen(false);

  useEffect(() => {
    if (!mayRest) return undefined;
    const timer = setTimeout(() => setFrozen(true), TRANSITION);
    return () => clearTimeout(timer);
  }, [mayRest]);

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
    <Freeze freeze={isFrozen}>
      {settings.reduce((content: ReactNode, provide) => provide(content), children)}
    </Freeze>
  );
}
