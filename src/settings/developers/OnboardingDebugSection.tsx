import {
  getOnboardingDemoModeStartModal,
  getOnboardingDemoModeStopModal,
  getOnboardingReopenAppModal,
  getOnboardingRoot,
  type StepWithRoot,
} from "#/layouts/onboarding";
import { setOnboardingRoot } from "#/layouts/roots";
import { setNavigationTab } from "#/layouts/tabNavigation";
import { HOME_TAB_ID } from "#/layouts/tabs";
import { OnboardingFeaturesSheet } from "#/onboarding/shared/OnboardingFeaturesSheet";
import { navigation } from "#/platform/navigation/navigation";
import { SettingsRows } from "#/settings/layout/SettingsRows";
import { SettingsSection } from "#/settings/layout/SettingsSection";
import { Spacer } from "#/ui/containers/Spacer";
import { useBooleanState } from "#/ui/hooks/useBooleanState";

const reloadOn = (step: StepWithRoot) => void setOnboardingRoot(getOnboardingRoot(step));

function showDemoModeStart() {
  setNavigationTab(HOME_TAB_ID.TAB_WORK_ORDERS);
  void navigation.showModal(getOnboardingDemoModeStartModal());
}

/** Opens screens that otherwise only a new organization sees. */
export function OnboardingDebugSection() {
  const [isShowingFeaturesSheet, showFeaturesSheet, hideFeaturesSheet] = useBooleanState();
  return (
    <>
      <Spacer.Small />
      <SettingsSection>
        <SettingsRows
          rows={[
            {
              text: "Reload on Create Multiple Work Order Flow",
              onPress: () => reloadOn("CREATOR_CREATE_MULTIPLE_WORK_ORDER_FLOW"),
            },
            {
              text: "Reload on Email First Onboarding Flow",
              onPress: () => reloadOn("CREATOR_EMAIL_SHORT_FLOW"),
            },
            { text: "Show Onboarding Features Sheet", onPress: showFeaturesSheet },
            { text: "Show Demo Mode Start Modal", onPress: showDemoModeStart },
            {
              text: "Show Demo Mode Stop Modal",
              onPress: () =>
                void navigation.showModal(getOnboardingDemoModeStopModal({ variant: "workOrders" })),
            },
            {
              text: "Show Reopen App Modal",
              onPress: () => void navigation.showModal(getOnboardingReopenAppModal()),
            },
          ]}
        />
      </SettingsSection>
      <OnboardingFeaturesSheet show={isShowingFeaturesSheet} onClose={hideFeaturesSheet} />
    </>
  );
}
