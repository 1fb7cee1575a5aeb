import { useEffect, useState } from "react";
import { getInviteLinkData, type InviteLinkData } from "#/data/storage/appValues";

/** The invitation that somebody followed on this device; null if there is none, and until it has been read. */
export function useInviteLinkData(): InviteLinkData | null {
  const [inviteLinkData, setInviteLinkData] = useState<InviteLinkData | null>(null);
  useEffect(() => {
    void getInviteLinkData().then(setInviteLinkData);
  }, []);
  return inviteLinkData;
}
