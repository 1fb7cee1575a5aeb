import { StyleSheet, View } from "react-native";
import { BottomActionBar } from "#/auth/shared/BottomActionBar";
import { useTexts } from "#/i18n/entityLabels";
import { getOnboardingWorkOrderTitle } from "#/layouts/onboarding";
import { OnboardingPage } from "#/onboarding/flow/OnboardingPage";
import { useFinishOnboarding } from "#/onboarding/flow/useFinishOnboarding";
import { TourPicture } from "#/onboarding/tutorials/tour/TourPicture";
import { Analytics } from "#/outside/Analytics";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentProps } from "#/platform/navigation/types";
import { useSubmission } from "#/ui/hooks/useSubmission";
import { useNavigationButtonPress } from "#/ui/navigation/useNavigationButtonPress";

const TAG = "Onboarding::CreateWorkOrderFlowContainer";

export function CreateWorkOrderFlowContainer({ componentId }: ComponentProps) {
  const { t, labels } = useTexts();
  const { skip } = useFinishOnboarding(TAG);
  const { submit } = useSubmission();
  useNavigationButtonPress(() => void submit(skip), componentId, "Skip");

  function begin() {
    Analytics.trackEvent(`${TAG}::Submit`);
    return navigation.push(componentId, getOnboardingWorkOrderTitle());
  }

  return (
    <OnboardingPage
      title={t("onboarding::onboardingWorkOrder.createFlow.title")}
      subtitle={t("onboarding::onboardingWorkOrder.createFlow.subtitle", labels)}
      footer={
        <BottomActionBar
          text={t("onboarding::actions.createFirstWorkOrder", labels)}
          onPress={() => void submit(begin)}
        />
      }
    >
      <View style={styles.picture}>
        <TourPicture width="100%" height="100%" />
      </View>
    </OnboardingPage>
  );
}

const styles = StyleSheet.create({
  picture: { width: "100%", maxWidth: 480, aspectRatio: 382 / 290, alignSelf: "center" },
});
