import { getOnboardingDemoModeStopModal } from "#/layouts/onboarding";
import type { PropsOf } from "#/layouts/screens";
import { BulletPoints } from "#/onboarding/tutorials/BulletPoints";
import { ExplanationPage } from "#/onboarding/tutorials/ExplanationPage";
import { navigation } from "#/platform/navigation/navigation";
import { ContactSupport } from "#/settings/shared/ContactSupport";
import { Fonts } from "#/theme/Fonts";
import { Button } from "#/ui/controls/Button";
import { CheckmarkCircleIcon } from "#/ui/icons/states";
import { useNavigationButtonPress } from "#/ui/navigation/useNavigationButtonPress";

/** Opened from the demo-mode banner of a screen: explains that screen, and offers to end the demo mode. */
export function OnboardingDemoModeTutorialScreen({
  componentId,
  title,
  bulletPoints = [],
  callToAction,
  onAction,
}: PropsOf<"screens.onboarding.demomodetutorial">) {
  useNavigationButtonPress(
    () =>
      navigation.showModal(
        getOnboardingDemoModeStopModal({ variant: "endDemo", prevComponentId: componentId }),
      ),
    componentId,
    "EndDemo",
  );
  return (
    <ExplanationPage
      title={title}
      titleSize={Fonts.sizeVeryBig}
      footer={
        <>
          {!!callToAction && onAction && (
            <Button btnStyle="lightTheme" isFlex={false} text={callToAction} onPress={onAction} />
          )}
          <ContactSupport />
        </>
      }
    >
      <BulletPoints
        bulletPoints={bulletPoints}
        icon={CheckmarkCircleIcon}
        titleColor="accent"
        textColor="textDefault"
      />
    </ExplanationPage>
  );
}
