import { useTranslation } from "#/i18n/i18n";
import { OnboardingModal } from "#/onboarding/tutorials/OnboardingModal";
import { Spacer } from "#/ui/containers/Spacer";
import { Button } from "#/ui/controls/Button";

interface Props {
  isSubmitting: boolean;
  onDismiss: () => void;
  onSubmit: () => void;
}

export function OnboardingDemoModeStartModal({ isSubmitting, onDismiss, onSubmit }: Props) {
  const { t } = useTranslation();
  return (
    <OnboardingModal onDismiss={onDismiss}>
      <OnboardingModal.BigCheckmark />
      <OnboardingModal.Title>{t("onboarding::titles.welcomeToZelmorant")}</OnboardingModal.Title>
      <OnboardingModal.Subtitle>
        {t("onboarding::onboardingDemoMode.startModal.subtitle")}
      </OnboardingModal.Subtitle>
      <Spacer.Small />
      <OnboardingModal.ButtonWrapper>
        <Button
          text={t("onboarding::onboardingDemoMode.startModal.startDemo")}
          disabled={isSubmitting}
          onPress={onSubmit}
        />
      </OnboardingModal.ButtonWrapper>
      <Spacer.Small />
      <OnboardingModal.ButtonWrapper>
        <Button btnStyle="borderless" text={t("actions.skip")} onPress={onDismiss} />
      </OnboardingModal.ButtonWrapper>
    </OnboardingModal>
  );
}
