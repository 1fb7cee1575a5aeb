import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import type { PropsOf } from "#/layouts/screens";
import { OrgSetupAnimation } from "#/onboarding/organization/customize/OrgSetupAnimation";
import { Analytics } from "#/outside/Analytics";
import { isIOS } from "#/platform/device/device";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";

type Props = PropsOf<"overlays.onboarding.orgsetup">;

/** In milliseconds. */
const DEFAULT_DURATION = 9000;

/** Covers the whole screen until its caller dismisses it. */
export function OnboardingOrgSetupOverlay({ componentId, duration: given, onDone }: Props) {
  const duration = given || DEFAULT_DURATION;
  const userId = useAuthUserRole().user?.id;

  useEffect(() => {
    Analytics.trackEvent("Onboarding::SetupOrganization::Animation", { duration });
    if (userId === undefined) return;
    const traits = {
      onboardingSetupAnimation: new Date().toISOString(),
      onboardingSetupAnimationDuration: duration,
      onboardingSetupAnimationPlatform: isIOS ? "ios" : "android",
    };
    Analytics.setUserProperty(traits, userId);
  }, [userId, duration]);

  return (
    <View style={styles.overlay}>
      <OrgSetupAnimation duration={duration} onDone={() => onDone(componentId)} />
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: 3 * baseUnit,
    backgroundColor: Colors.backgroundDefault,
  },
});
