import { useEffect, useState } from "react";
import { getInviteLinkData, type InviteLinkData } from "#/data/storage/appValues";

/** The invitation that was followed on this device; null where there is none, or until it has been read. */
export function useInviteLinkData(): InviteLinkData | null {
  const [inviteLinkData, setInviteLinkData] = useState<InviteLinkData | null>(null);
  useEffect(() => {
    void getInviteLinkData().then(setInviteLinkData);
  }, []);
  return inviteLinkData;
}
