import type { ReactNode } from "react";
import { OnboardingFormLayout } from "#/auth/shared/OnboardingFormLayout";

interface Props {
  organizationLogo?: string;
  /** The title. */
  children: ReactNode;
}

/** Who is joining an organization sees its logo. */
export const SignUpHeader = ({ organizationLogo, children }: Props) => (
  <>
    {organizationLogo ? (
      <OnboardingFormLayout.Thumbnail thumbnail={organizationLogo} />
    ) : (
      <OnboardingFormLayout.NotificationSpacer />
    )}
    <OnboardingFormLayout.TitleBlock>
      <OnboardingFormLayout.Title textAlign="center">{children}</OnboardingFormLayout.Title>
    </OnboardingFormLayout.TitleBlock>
  </>
);
