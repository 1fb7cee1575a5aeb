import { use, useEffect } from "react";
import { onNavigationEvent } from "#/platform/navigation/events";
import { navigation } from "#/platform/navigation/navigation";
import { useButtonPress } from "#/platform/navigation/useButtonPress";
import { DynamicButtonsContext, makeRightButtons } from "#/ui/navigation/DynamicButtonsContext";
import { useButtonsOfContent } from "#/ui/navigation/useButtonsOfContent";

/** Shows the buttons of every `ProvideDynamicNavigationButton` around it in the top bar, and passes presses on to them. */
export function DynamicNavigationButtons({ componentId }: { componentId: string }) {
  const buttons = use(DynamicButtonsContext);

  useEffect(() => {
    const show = () =>
      navigation.mergeOptions(componentId, { topBar: { rightButtons: makeRightButtons(buttons) } });
    show();
    return onNavigationEvent("componentDidAppear", (event) => {
      if (event.componentId === componentId) show();
    });
  }, [buttons, componentId]);

  useButtonsOfContent(componentId);
  useButtonPress(componentId, (pressedId) => buttons.find(({ id }) => id === pressedId)?.onPress());

  return null;
}
