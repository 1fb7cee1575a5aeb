import { use, useEffect, useEffectEvent } from "react";
import { BottomActionBar } from "#/auth/shared/BottomActionBar";
import { saveAuthUser } from "#/auth/shared/session/saveAuthUser";
import { useInviteLinkData } from "#/auth/shared/useInviteLinkData";
import { makeSafePromise } from "#/data/errors/makeSafe";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { IInviteLinkType } from "#/data/schema.generated";
import { removeInviteLinkData } from "#/data/storage/appValues";
import { useTranslation } from "#/i18n/i18n";
import { switchOrganization } from "#/layouts/organization";
import { OnboardingPage } from "#/onboarding/flow/OnboardingPage";
import { openOrganizationChoice, openTabs } from "#/onboarding/flow/openNextRoot";
import { PageNote } from "#/onboarding/flow/PageNote";
import { UserBlock } from "#/onboarding/flow/UserBlock";
import { JoinOrgViaInviteLinkDocument } from "#/onboarding/invited/JoinOrgViaInviteLink.generated";
import { openSharedWorkOrder } from "#/onboarding/invited/openSharedWorkOrder";
import { useInvitation } from "#/onboarding/invited/useInvitation";
import { Analytics } from "#/outside/Analytics";
import type { ComponentProps } from "#/platform/navigation/types";
import { AuthUserContext, type MaybeAuthUser } from "#/session/AuthUserContext";
import { useSubmission } from "#/ui/hooks/useSubmission";
import { useNavigationButtonPress } from "#/ui/navigation/useNavigationButtonPress";

const TAG = "Onboarding::JoinOrganizationContainer";

function leave(authUser: MaybeAuthUser): Promise<void> {
  const { user, organization } = authUser;
  if (!user || !organization?.role) return openOrganizationChoice();
  saveAuthUser({ ...authUser, user });
  return openTabs(authUser);
}

/** Asks somebody who has followed an invite link whether they want to join its organization. */
export function JoinOrganizationContainer({ componentId }: ComponentProps) {
  const { t } = useTranslation();
  const authUser = use(AuthUserContext);
  const stored = useInviteLinkData();
  const { invitation, isValidating, onValidate } = useInvitation();
  const [joinOrgViaInviteLink] = useZLMutation(JoinOrgViaInviteLinkDocument);
  const { submitting, submit } = useSubmission();

  const cancel = makeSafePromise(`${TAG}::Cancel`, async () => {
    await removeInviteLinkData();
    await leave(authUser);
  });
  useNavigationButtonPress(() => void submit(cancel), componentId, "Cancel");

  const hasNothingToJoin = invitation?.inviteLinkData === null;
  const giveUp = useEffectEvent(() => void submit(cancel));
  useEffect(() => {
    if (hasNothingToJoin) giveUp();
  }, [hasNothingToJoin]);

  async function confirm() {
    const link = invitation?.inviteLinkData;
    if (!link) return cancel();
    const { token } = link;
    Analytics.trackEvent(`${TAG}::Confirm`);
    const run = await runSingleMutation(joinOrgViaInviteLink({ variables: { token } }));
    if (!run.success) return;

    const { organization = null, organizations = null } = run.data.user ?? authUser;
    if (organization && link.type === IInviteLinkType.WorkOrderInviteLink)
      return openSharedWorkOrder(organization.id, link);
    await removeInviteLinkData();
    if (!organization?.role || (organizations ?? []).length < 2)
      return leave({ ...authUser, organization, organizations });
    const toOrganizationId = organization.id;
    Analytics.trackEvent("organization.switch", { toOrganizationId });
    return switchOrganization({ toOrganizationId });
  }

  return (
    <OnboardingPage
      title={t("onboarding::titles.onboardingJoin", {
        organization: (invitation?.inviteLinkData ?? stored)?.orgName ?? "",
      })}
      footer={
        <BottomActionBar
          text={t("actions.confirm")}
          disabled={!invitation || !!invitation.errorText}
          loading={submitting || isValidating}
          secondaryButtonText={t("actions.tryAgain")}
          onPress={() => void submit(confirm)}
          onSecondaryButtonPress={invitation?.canRetry ? onValidate : undefined}
        />
      }
    >
      <UserBlock user={authUser.user} />
      <PageNote isError>{invitation?.errorText}</PageNote>
    </OnboardingPage>
  );
}
