import { useEffect, useState } from "react";
import { validateInvitation } from "#/auth/shared/validateInvitation";
import { useInvitationSupportButton } from "#/auth/signUp/useInvitationSupportButton";
import { WorkOrderInviteView } from "#/auth/workOrderInvite/WorkOrderInviteView";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { showErrorAlert } from "#/data/errors/showErrorAlert";
import { apiFetch } from "#/data/rest/apiFetch";
import { getInviteLinkData } from "#/data/storage/appValues";
import { waitForAllTexts } from "#/i18n/i18n";
import { getAuthRoot, getAuthWorkOrderPreview, getSignIn } from "#/layouts/auth";
import type { WorkOrderSnapshot } from "#/layouts/props/auth";
import { setAuthRoot } from "#/layouts/roots";
import type { PropsOf } from "#/layouts/screens";
import { navigation } from "#/platform/navigation/navigation";
import { CenteredLoader } from "#/ui/query/CenteredLoader";

/** Opened by a link that shares a work order with somebody who has no account yet. */
export function WorkOrderInviteContainer({ componentId, inviteLinkData }: PropsOf<"auth.workorder.invite">) {
  const [shared, setShared] = useState<{ snapshot: WorkOrderSnapshot; organizationName: string }>();
  useInvitationSupportButton(componentId, true);

  useEffect(() => {
    let isOpen = true;
    async function load() {
      const invitation = inviteLinkData ?? (await getInviteLinkData());
      const { workOrderSnapshotUuid: uuid, orgId } =
        invitation && "orgId" in invitation ? invitation : { workOrderSnapshotUuid: "", orgId: "" };
      if (!invitation || !uuid || !orgId) {
        await setAuthRoot(getAuthRoot("AUTH_CAROUSEL"));
        return;
      }
      const [snapshot, { orgName }] = await Promise.all([
        apiFetch<WorkOrderSnapshot>("/wosnapshot", { method: "POST", data: { uuid, orgId } }),
        validateInvitation(invitation),
        waitForAllTexts(),
      ]);
      setShared({ snapshot, organizationName: orgName });
    }
    load().catch((error) => {
      const text = logErrorAndGetMessage(error, "Auth::WorkOrderInviteContainer::FetchData");
      if (isOpen) showErrorAlert(text);
    });
    return () => {
      isOpen = false;
    };
  }, [inviteLinkData]);

  if (!shared) return <CenteredLoader />;
  const { snapshot, organizationName } = shared;
  return (
    <WorkOrderInviteView
      snapshot={snapshot}
      organizationName={organizationName}
      onView={() =>
        void navigation.push(componentId, getAuthWorkOrderPreview({ data: snapshot, organizationName }))
      }
      onSignIn={() => void navigation.push(componentId, getSignIn())}
    />
  );
}
