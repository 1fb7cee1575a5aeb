/*
 * Shows the given title above the success animation and reports the end of that animation to the
 * caller, together with its own `componentId`. It doesn't dismiss itself: the id lets the caller
 * do that, which is the form of callback that `playOverlay` passes to its layout.
 */
import { StyleSheet, View } from "react-native";
import { OnboardingFormLayout } from "#/auth/shared/OnboardingFormLayout";
import type { PropsOf } from "#/layouts/screens";
import { OnboardingSuccessAnimation } from "#/onboarding/shared/OnboardingSuccessAnimation";
import { SafeAreaContainer } from "#/ui/containers/SafeAreaContainer";

type Props = PropsOf<"overlays.onboarding.success">;

/** A congratulation that covers the whole screen until its caller dismisses it. */
export const OnboardingSuccessOverlay = ({ componentId, title, onDone }: Props) => (
  <SafeAreaContainer>
    <View role="alert" style={styles.content}>
      <OnboardingFormLayout.TitleBlock>
        <OnboardingFormLayout.Title textAlign="center">{title}</OnboardingFormLayout.Title>
      </OnboardingFormLayout.TitleBlock>
      <OnboardingSuccessAnimation onDone={() => onDone(componentId)} />
    </View>
  </SafeAreaContainer>
);

const styles = StyleSheet.create({ content: { flex: 1, alignItems: "center", justifyContent: "center" } });
