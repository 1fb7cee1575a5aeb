import { useEffect, useEffectEvent } from "react";
import { useTranslation } from "#/i18n/i18n";
import { makeButton } from "#/layouts/buttons";
import { navigation } from "#/platform/navigation/navigation";
import type { BarButton } from "#/platform/navigation/types";
import { ReorderIcon } from "#/procedures/editor/icons";
import { NavigationTheme } from "#/theme/NavigationTheme";
import { useNavigationButtonPress } from "#/ui/navigation/useNavigationButtonPress";
import { useDemoModeStop } from "#/onboarding/shared/useDemoModeStop";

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

  useDemoModeStop(componentId, "procedures");
}
