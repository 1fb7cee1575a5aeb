import { use, useState } from "react";
import { useTexts } from "#/i18n/entityLabels";
import { getInviteLinkSheet } from "#/layouts/invitations";
import { getOnboardingInviteFlowAdd, getOnboardingInviteFlowContacts } from "#/layouts/onboarding";
import { InviteFlowView } from "#/onboarding/creator/invite/InviteFlowView";
import { openTabs } from "#/onboarding/flow/openNextRoot";
import { useFinishOnboarding } from "#/onboarding/flow/useFinishOnboarding";
import { Analytics } from "#/outside/Analytics";
import { toUserInputs } from "#/people/shared/invite/invitees";
import { useInvitees } from "#/people/shared/invite/useInvitees";
import { useSendInvites } from "#/people/shared/invite/useSendInvites";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentLayout, ComponentProps } from "#/platform/navigation/types";
import { AuthUserContext } from "#/session/AuthUserContext";
import { useOrganizationPermissions } from "#/session/organizationPermissions";
import { useSubmission } from "#/ui/hooks/useSubmission";
import { useWillUnmount } from "#/ui/hooks/useWillUnmount";
import { useNavigationButtonPress } from "#/ui/navigation/useNavigationButtonPress";

const TAG = "Onboarding::InviteFlowContainer";

/** Collects the creator's first colleagues, and invites them all at once. */
export function InviteFlowContainer({ componentId }: ComponentProps) {
  const { t, labels } = useTexts();
  const authUser = use(AuthUserContext);
  const { inviteLinks } = useOrganizationPermissions();
  const invitees = useInvitees();
  const sendInvites = useSendInvites();
  const { finish } = useFinishOnboarding(TAG);
  const { submitting, submit } = useSubmission();
  const [errorText, setErrorText] = useState("");
  const [showDone, setShowDone] = useState(false);
  useWillUnmount(invitees.onResetForm);

  const done = () => void submit(() => finish());
  useNavigationButtonPress(
    () => {
      Analytics.trackEvent(`${TAG}::Skip`);
      done();
    },
    componentId,
    "SkipOnboarding",
  );

  async function send() {
    const sent = invitees.users;
    setErrorText("");
    const run = await sendInvites({ users: toUserInputs(sent), shouldCompleteOnboarding: true });
    if (!run.success) return setErrorText(run.errorMessage);

    const { users, errors } = run.data;
    if (users.length > 0)
      Analytics.trackMutation("user.invite", { userCount: sent.length, method: "native-onboarding" });
    if (errors.length === 0) return openTabs(authUser);
    invitees.keepRefused(sent, errors);
    const key = users.length > 0 ? "errorsSomeTeam" : "errorsNoTeam";
    setErrorText(t(`onboarding::onboardingInvite.${key}`, { team: labels.team.toLowerCase() }));
  }

  function open(layout: ComponentLayout) {
    setErrorText("");
    void navigation.push(componentId, layout);
  }

  function getLink() {
    setShowDone(true);
    void navigation.showModal(getInviteLinkSheet());
  }

  return (
    <InviteFlowView
      invitees={invitees.users}
      errorText={errorText}
      submitting={submitting}
      onRemove={(id) => {
        setErrorText("");
        invitees.onRemoveUser(id);
      }}
      onContacts={() => open(getOnboardingInviteFlowContacts())}
      onManually={() => open(getOnboardingInviteFlowAdd())}
      onGetLink={inviteLinks?.create ? getLink : undefined}
      onSend={() => void submit(send)}
      // Who is listed by then is to be invited as well.
      onDone={showDone ? () => (invitees.users.length > 0 ? void submit(send) : done()) : undefined}
    />
  );
}
