import type { GestureResponderEvent } from "react-native";
import { getFocusedField } from "#/platform/controls/keyboard";
import type { ListProps } from "#/ui/lists/listProps";
import { DRAG_SLACK } from "#/ui/sheets/sheetMeasures";

let startY = 0;

/**
 * Android scrolls no list whose rows fit, though the keyboard may cover the last ones. While somebody types, the list takes
 * the drag from its row, and React Native hides the keyboard as after a tap beside the rows.
 */
export const takeDrags = ({ onTouchStart, keyboardDismissMode }: ListProps) => ({
  onTouchStart(event: GestureResponderEvent) {
    startY = event.nativeEvent.pageY;
    onTouchStart?.(event);
  },
  // Only upwards: a drag down refreshes the list, or closes its sheet.
  onMoveShouldSetResponder: ({ nativeEvent }: GestureResponderEvent) =>
    keyboardDismissMode !== "none" && startY - nativeEvent.pageY > DRAG_SLACK && !!getFocusedField(),
});
