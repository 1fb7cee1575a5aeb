import type { EntityLabels } from "#/i18n/entityLabels";
import type { Translate } from "#/i18n/Translate";
import type { DemoModeStopVariant } from "#/layouts/props/onboarding";

interface Answer {
  text: string;
  /** Whether the sample content is erased. */
  archive: boolean;
}

interface StopQuestion {
  title: string;
  subtitle: string;
  answers: [suggested: Answer, other: Answer];
}

const TEXTS = "onboarding::onboardingDemoMode.stopModal";

/** Suggests keeping the sample content to those who end the demo, and erasing it to those who add data of their own. */
export function getStopQuestion(
  t: Translate,
  labels: EntityLabels,
  variant: DemoModeStopVariant,
): StopQuestion {
  if (variant === "endDemo")
    return {
      title: t(`${TEXTS}.endDemo`),
      subtitle: t(`${TEXTS}.endDemoSubtitle`),
      answers: [
        { text: t(`${TEXTS}.keepContent`), archive: false },
        { text: t(`${TEXTS}.eraseContent`), archive: true },
      ],
    };
  return {
    title: t(`${TEXTS}.startAddingEntities`, { entities: labels[variant] }),
    subtitle: t(`${TEXTS}.subtitle`),
    answers: [
      { text: t(`${TEXTS}.finishDemo`), archive: true },
      { text: t(`${TEXTS}.keepSampleContent`), archive: false },
    ],
  };
}
