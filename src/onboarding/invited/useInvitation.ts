import { useState } from "react";
import { isDeadLink } from "#/auth/shared/isDeadLink";
import { validateInvitation } from "#/auth/shared/validateInvitation";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { getInviteLinkData, type InviteLinkData } from "#/data/storage/appValues";
import { Analytics } from "#/outside/Analytics";
import { useDidMount } from "#/ui/hooks/useDidMount";
import { useSubmission } from "#/ui/hooks/useSubmission";

const TAG = "Onboarding::OrganizationJoinContainer";

interface Invitation {
  /** Null if none is stored. */
  inviteLinkData: InviteLinkData | null;
  /** Empty if the link is valid. */
  errorText: string;
  /** Whether only the check has failed, so that the link may still be valid. */
  canRetry: boolean;
}

async function validate(): Promise<Invitation> {
  const inviteLinkData = (await getInviteLinkData()) ?? null;
  try {
    const valid = inviteLinkData && (await validateInvitation(inviteLinkData));
    return { inviteLinkData: valid, errorText: "", canRetry: false };
  } catch (error) {
    const isRefused = isDeadLink(error);
    if (isRefused) Analytics.trackEvent(`${TAG}::InvalidInviteToken`);
    const errorText = logErrorAndGetMessage(error, `${TAG}::Validate`);
    return { inviteLinkData, errorText, canRetry: !isRefused };
  }
}

/** The stored invitation, and whether the service accepts it. Undefined until both are known. */
export function useInvitation() {
  const [invitation, setInvitation] = useState<Invitation>();
  const { submitting: isValidating, submit } = useSubmission();
  const onValidate = () => void submit(() => validate().then(setInvitation));
  useDidMount(onValidate);

  return { invitation, isValidating, onValidate };
}
