import { useEffect, useEffectEvent } from "react";
import { useTranslation } from "#/i18n/i18n";
import { makeButton } from "#/layouts/buttons";
import { getOnboardingDemoModeStopModal } from "#/layouts/onboarding";
import { useIsCovered } from "#/platform/navigation/hooks";
import { navigation } from "#/platform/navigation/navigation";
import type { BarButton } from "#/platform/navigation/types";
import { ReorderIcon } from "#/procedures/editor/icons";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { NavigationTheme } from "#/theme/NavigationTheme";
import { useNavigationButtonPress } from "#/ui/navigation/useNavigationButtonPress";

const REORDER_BUTTON_ID = "ReorderForm";
const SAVE_BUTTON_ID = "SaveCurrentFocusedItem";

interface TopBar {
  isReorderMode: boolean;
  hasFocus: boolean;
  getSubmitButton: () => BarButton;
  onSaveFocused: () => void;
  onToggleReorder: () => void;
}

export function useEditorTopBar(
  componentId: string,
  { isReorderMode, hasFocus, getSubmitButton, onSaveFocused, onToggleReorder }: TopBar,
): void {
  const { t } = useTranslation();
  const isDemo = useAuthUserRole().organization?.demoMode?.enabled;
  const isCovered = useIsCovered(componentId);
  const getHostButton = useEffectEvent(getSubmitButton);

  useEffect(() => {
    const rightButtons = isReorderMode
      ? [makeButton(REORDER_BUTTON_ID, { text: t("procedures-form::actions.doneReordering") })]
      : [
          hasFocus
            ? makeButton(SAVE_BUTTON_ID, { text: t("procedures-form::actions.saveField") })
            : getHostButton(),
          makeButton(REORDER_BUTTON_ID, {
            icon: ReorderIcon,
            label: t("procedures-form::actions.reorder"),
            color: NavigationTheme.topBarSecondaryButton,
          }),
        ];
    navigation.mergeOptions(componentId, { topBar: { rightButtons } });
  }, [componentId, isReorderMode, hasFocus, t]);

  useNavigationButtonPress(onToggleReorder, componentId, REORDER_BUTTON_ID);
  useNavigationButtonPress(onSaveFocused, componentId, SAVE_BUTTON_ID);

  // The sample data of the demo can't be edited.
  useEffect(() => {
    if (isDemo && !isCovered)
      void navigation.showModal(getOnboardingDemoModeStopModal({ variant: "procedures" }));
  }, [isDemo, isCovered]);
}
