import type { ReactNode } from "react";
import { OnboardingFormLayout } from "#/auth/shared/OnboardingFormLayout";

interface Props {
  organizationLogo?: string;
  /** The title. */
  children: ReactNode;
}

/** Shows the logo of the organization that the person is joining, if any, above the title. */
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
