import { Fragment } from "react";
import { useEntityLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import type { DemoModeStopVariant } from "#/layouts/props/onboarding";
import { getStopQuestion } from "#/onboarding/demo/getStopQuestion";
import { OnboardingModal } from "#/onboarding/tutorials/OnboardingModal";
import { Spacer } from "#/ui/containers/Spacer";
import { Button } from "#/ui/controls/Button";

interface Props {
  variant: DemoModeStopVariant;
  isSubmitting: boolean;
  onDismiss: () => void;
  onSubmit: (archive: boolean) => void;
}

export function OnboardingDemoModeStopModal({ variant, isSubmitting, onDismiss, onSubmit }: Props) {
  const { t } = useTranslation();
  const { title, subtitle, answers } = getStopQuestion(t, useEntityLabels(), variant);
  return (
    <OnboardingModal onDismiss={onDismiss}>
      {variant === "workOrders" ? <OnboardingModal.WorkOrderPlaceholder /> : <Spacer />}
      <OnboardingModal.Title>{title}</OnboardingModal.Title>
      <OnboardingModal.Subtitle>{subtitle}</OnboardingModal.Subtitle>
      {answers.map(({ text, archive }, index) => (
        <Fragment key={text}>
          <Spacer.Small />
          <OnboardingModal.ButtonWrapper>
            <Button
              btnStyle={index === 0 ? "theme" : "lightTheme"}
              text={text}
              disabled={isSubmitting}
              onPress={() => onSubmit(archive)}
            />
          </OnboardingModal.ButtonWrapper>
        </Fragment>
      ))}
    </OnboardingModal>
  );
}
