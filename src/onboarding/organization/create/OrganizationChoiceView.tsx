import { OnboardingFormLayout } from "#/auth/shared/OnboardingFormLayout";
import { UserBlock } from "#/onboarding/flow/UserBlock";
import { SupportChat } from "#/outside/SupportChat";
import type { MaybeAuthUser } from "#/session/AuthUserContext";
import { Button } from "#/ui/controls/Button";

interface Props {
  user: MaybeAuthUser["user"] | undefined;
  isRefreshing: boolean;
  onCreate: () => void;
  onJoin: () => void;
}

export function OrganizationChoiceView({ user, isRefreshing, onCreate, onJoin }: Props) {
  return (
    <OnboardingFormLayout onContactSupport={() => SupportChat.contactSupport()}>
      <OnboardingFormLayout.NotificationSpacer />
      <UserBlock user={user} />
      <OnboardingFormLayout.FormRowSpacer />
      <Button isFlex={false} text="Create New Organization" onPress={onCreate} />
      <OnboardingFormLayout.FormRowSpacer />
      <Button
        isFlex={false}
        btnStyle="darkTheme"
        text="Join an Existing Organization"
        loading={isRefreshing}
        onPress={onJoin}
      />
    </OnboardingFormLayout>
  );
}
