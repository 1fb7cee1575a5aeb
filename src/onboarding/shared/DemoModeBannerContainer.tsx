/*
 * Shows the demo mode banner and, on a tap, pushes a tutorial screen onto the stack of the given
 * screen. It renders nothing without an organization or with demo mode off. The texts are
 * translated when the banner is tapped, not on each render.
 */
import { useTranslation } from "#/i18n/i18n";
import { getOnboardingDemoModeTutorial } from "#/layouts/onboarding";
import { DemoModeBanner } from "#/onboarding/demo/DemoModeBanner";
import { navigation } from "#/platform/navigation/navigation";
import { useAuthUserRole } from "#/session/AuthUserContext";
import type { onboarding } from "#/translations/en/onboarding";

interface Props {
  componentId: string;
  /** What "Learn More" explains. */
  tutorial: keyof typeof onboarding.demoModeTutorials;
}

/** The banner at the top of a screen while the organization is in demo mode. */
export function DemoModeBannerContainer({ componentId, tutorial }: Props) {
  const { t } = useTranslation();
  const { organization } = useAuthUserRole();
  if (!organization?.demoMode?.enabled) return null;

  // `as const` keeps the key a literal type, so the composed keys stay typed. Each tutorial needs
  // a title and three numbered pairs, such as `bulletPointTitle2` with `bulletPointSubtitle2`.
  const texts = `onboarding::demoModeTutorials.${tutorial}` as const;
  const openTutorial = () =>
    navigation.push(
      componentId,
      getOnboardingDemoModeTutorial({
        title: t(`${texts}.title`),
        bulletPoints: ([1, 2, 3] as const).map((number) => ({
          title: t(`${texts}.bulletPointTitle${number}`),
          subtext: t(`${texts}.bulletPointSubtitle${number}`),
        })),
      }),
    );
  return <DemoModeBanner onPress={openTutorial} />;
}
