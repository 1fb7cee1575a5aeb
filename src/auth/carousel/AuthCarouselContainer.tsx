import { useEffect, useState } from "react";
import { AuthCarouselView } from "#/auth/carousel/AuthCarouselView";
import { useSlidesSeen } from "#/auth/carousel/useSlidesSeen";
import { env } from "#/config/environment";
import { getInviteLinkData } from "#/data/storage/appValues";
import { waitForAllTexts } from "#/i18n/i18n";
import { getSignIn, getSignUpName, getSignUpNameCredential } from "#/layouts/auth";
import type { PropsOf } from "#/layouts/screens";
import { navigation } from "#/platform/navigation/navigation";
import { loadCode } from "#/platform/runtime/loadCode";
import { useSubmission } from "#/ui/hooks/useSubmission";

const chooseSignUpFlow = async () =>
  (await loadCode(() => import("#/auth/carousel/fetchSignUpFlow"))).fetchSignUpFlow();

type Props = PropsOf<"auth.carousel">;

export function AuthCarouselContainer({ componentId, credential, type, inviteLinkData }: Props) {
  const [invitation, setInvitation] = useState(inviteLinkData);
  // Whoever opened a link to sign in needs no other choice.
  const [isSignUpHidden, setSignUpHidden] = useState(!env.SIGN_UP.enabled || !!(credential && type));
  const { activeSlide, onSnapToItem } = useSlidesSeen(componentId);
  const { submit } = useSubmission();

  useEffect(() => {
    async function findInvitation() {
      const found = inviteLinkData ?? (await getInviteLinkData());
      if (!found) return;
      setInvitation(found);
      const { validateInvitation } = await loadCode(() => import("#/auth/shared/validateInvitation"));
      setInvitation(await validateInvitation(found));
    }
    findInvitation().catch(() => {
      // Whoever goes on without a connection, or with an old link, is told then.
    });
  }, [inviteLinkData]);

  async function signUp() {
    const [flow] = await Promise.all([chooseSignUpFlow(), waitForAllTexts()]);
    const organizationName = invitation?.orgName;
    const organizationLogo = invitation && "orgLogo" in invitation ? invitation.orgLogo : undefined;
    const organization = { organizationName, organizationLogo };
    await navigation.push(
      componentId,
      flow === "SIGNUP_EMAIL_FLOW_V1"
        ? getSignUpNameCredential({ ...organization, form: { name: "", credential: credential ?? "" } })
        : getSignUpName(organization),
    );
  }

  async function signIn() {
    await waitForAllTexts();
    await navigation.push(componentId, getSignIn({ type, credential }));
    // Whoever comes back from the sign-in may have no account.
    if (env.SIGN_UP.enabled) setSignUpHidden(false);
  }

  return (
    <AuthCarouselView
      activeSlide={activeSlide}
      invitation={invitation}
      onChooseSignUp={isSignUpHidden && !invitation ? undefined : () => void submit(signUp)}
      onChooseSignIn={() => void submit(signIn)}
      onSnapToItem={onSnapToItem}
    />
  );
}
