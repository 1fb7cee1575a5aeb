import { use, useEffect, useEffectEvent } from "react";
import { onNavigationEvent } from "#/platform/navigation/events";
import { navigation } from "#/platform/navigation/navigation";
import { DynamicButtonsContext, makeRightButtons } from "#/ui/navigation/DynamicButtonsContext";

interface Props {
  componentId: string;
}

/** Shows the buttons of all contributors around it in the top bar, and tells them of presses. */
export function DynamicNavigationButtons({ componentId }: Props) {
  const buttons = use(DynamicButtonsContext);

  useEffect(() => {
    const show = () =>
      navigation.mergeOptions(componentId, { topBar: { rightButtons: makeRightButtons(buttons) } });
    show();
    return onNavigationEvent("componentDidAppear", (event) => {
      if (event.componentId === componentId) show();
    });
  }, [buttons, componentId]);

  const press = useEffectEvent((pressedId: string) => buttons.find(({ id }) => id === pressedId)?.onPress());
  useEffect(
    () =>
      onNavigationEvent("buttonPressed", (event) => {
        if (event.componentId === componentId) press(event.buttonId);
      }),
    [componentId],
  );

  return null;
}
