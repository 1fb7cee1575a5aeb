import type { ComponentProps, ReactNode } from "react";
import { OnboardingFormLayout } from "#/auth/shared/OnboardingFormLayout";
import { Spacer } from "#/ui/containers/Spacer";

interface Props extends Omit<ComponentProps<typeof OnboardingFormLayout>, "children"> {
  title: string;
  subtitle?: ReactNode;
  children: ReactNode;
}

/** A page of an onboarding flow: a centred title above the content. */
export function OnboardingPage({ title, subtitle, children, ...layout }: Props) {
  return (
    <OnboardingFormLayout {...layout}>
      <OnboardingFormLayout.NotificationSpacer />
      <OnboardingFormLayout.TitleBlock>
        <OnboardingFormLayout.Title textAlign="center">{title}</OnboardingFormLayout.Title>
        {!!subtitle && (
          <OnboardingFormLayout.Subtitle textAlign="center">{subtitle}</OnboardingFormLayout.Subtitle>
        )}
      </OnboardingFormLayout.TitleBlock>
      {children}
      <Spacer />
    </OnboardingFormLayout>
  );
}
