import { use } from "react";
import { saveAuthUser } from "#/auth/shared/session/saveAuthUser";
import type { IAuthUserProviderUserFragment } from "#/data/fragments/AuthUserProviderUserFragment.generated";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { IOnboardingStep } from "#/data/schema.generated";
import { useTranslation } from "#/i18n/i18n";
import { getOnboardingAssignWorkOrder, getOnboardingSuccessOverlay } from "#/layouts/onboarding";
import type { PropsOf } from "#/layouts/screens";
import { NextBar } from "#/onboarding/flow/NextBar";
import { OnboardingPage } from "#/onboarding/flow/OnboardingPage";
import { openOrganizationChoice, openTabs } from "#/onboarding/flow/openNextRoot";
import { PageNote } from "#/onboarding/flow/PageNote";
import { usePictureStep } from "#/onboarding/flow/usePictureStep";
import { useSetupAnimation } from "#/onboarding/flow/useSetupAnimation";
import { WithFreshUser } from "#/onboarding/invited/WithFreshUser";
import { playOverlay } from "#/onboarding/shared/playOverlay";
import { Analytics } from "#/outside/Analytics";
import { useEditUserMutation } from "#/people/shared/useEditUserMutation";
import { navigation } from "#/platform/navigation/navigation";
import { formatAuthUserFromGql } from "#/session/signedInUser";
import { AuthUserContext } from "#/session/AuthUserContext";
import { useSubmission } from "#/ui/hooks/useSubmission";
import { useNavigationButtonPress } from "#/ui/navigation/useNavigationButtonPress";
import { PictureInput } from "#/ui/pictures/PictureInput";

type Props = PropsOf<"screens.onboarding.profileimage">;

const TAG = "Onboarding::ProfileImageContainer";

export function ProfileImageContainer({ componentId, onboardingStep }: Props) {
  const authUser = use(AuthUserContext);
  const playSetup = useSetupAnimation(TAG);
  const { submitting, submit } = useSubmission();

  async function goOn() {
    if (!authUser.organization?.role) return openOrganizationChoice();
    if (onboardingStep === IOnboardingStep.InvitedUserAssignWorkOrderFullFlow) {
      const title = "Everything is set!\nLet’s start working";
      await playOverlay(`${TAG}::SuccessAnimation`, (onDone) =>
        getOnboardingSuccessOverlay({ title, onDone }),
      );
      return navigation.push(componentId, getOnboardingAssignWorkOrder({ onboardingStep }));
    }
    await playSetup();
    return openTabs(authUser);
  }

  function skip() {
    Analytics.trackEvent(`${TAG}::Skip`);
    return goOn();
  }
  useNavigationButtonPress(() => void submit(skip), componentId, "Skip");

  return (
    <WithFreshUser componentId={componentId}>
      {(me) => <ProfileImage me={me} submitting={submitting} submit={submit} onNext={goOn} onSkip={skip} />}
    </WithFreshUser>
  );
}

interface ProfileImageProps extends Pick<ReturnType<typeof useSubmission>, "submitting" | "submit"> {
  me: IAuthUserProviderUserFragment;
  onNext: () => Promise<void>;
  onSkip: () => Promise<void>;
}

function ProfileImage({ me, submitting, submit, onNext, onSkip }: ProfileImageProps) {
  const { t } = useTranslation();
  const { imageSrc: img, isUploading, input } = usePictureStep(me.img);
  const editUser = useEditUserMutation();

  async function save() {
    if (!img) return onSkip();
    Analytics.trackEvent(`${TAG}::Submit`);
    const run = await runSingleMutation(editUser({ variables: { input: { userId: me.id, user: { img } } } }));
    if (!run.success) return undefined;
    saveAuthUser(formatAuthUserFromGql({ ...me, img }));
    return onNext();
  }

  return (
    <OnboardingPage
      isLocked={submitting}
      title={t("onboarding::onboardingProfile.addProfilePicture")}
      footer={
        <NextBar
          percentageComplete={80}
          disabled={submitting || isUploading}
          onPress={() => void submit(save)}
        />
      }
    >
      <PictureInput {...input} type="USER" />
      <PageNote>{t("onboarding::onboardingProfile.pictureExplanation")}</PageNote>
    </OnboardingPage>
  );
}
