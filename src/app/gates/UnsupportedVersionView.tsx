import { GateNotice, LogoHeader } from "#/app/gates/gateParts";
import { StoreBadge } from "#/app/gates/StoreBadge";
import { OnboardingScrollContainer } from "#/auth/shared/OnboardingScrollContainer";
import { Spacer } from "#/ui/containers/Spacer";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  version: string;
  onGoToStore: () => void;
  onContactSupport: () => void;
}

export function UnsupportedVersionView({ version, onGoToStore, onContactSupport }: Props) {
  return (
    <OnboardingScrollContainer onContactSupport={onContactSupport}>
      <LogoHeader />
      <GateNotice>
        {`The version of the application you are using (${version}) is no longer supported.`}
      </GateNotice>
      <Spacer />
      <ThemedText size="Normal" textAlign="center" lineHeightMultiple={1.4}>
        All your data is safe and sound. Please upgrade to a newer version to benefit from the latest
        features, improvements and bug fixes.
      </ThemedText>
      <StoreBadge onPress={onGoToStore} />
    </OnboardingScrollContainer>
  );
}
