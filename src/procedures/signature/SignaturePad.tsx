/*
 * Draws the strokes on a white sheet and passes touches and layout changes on to its owner,
 * keeping no state itself. The width and height it gets are those of the picture, while the view
 * around it fills its parent; onLayout tells the owner how large that view came out.
 */
import { type GestureResponderHandlers, type LayoutChangeEvent, StyleSheet, View } from "react-native";
import { Rect } from "react-native-svg";
import { useTranslation } from "#/i18n/i18n";
import { followsTouches } from "#/platform/controls/touchStyles";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { Drawing, type DrawingProps } from "#/ui/attachments/editor/Drawing";

interface Props extends DrawingProps {
  handlers: GestureResponderHandlers;
  onLayout: (event: LayoutChangeEvent) => void;
}

export function SignaturePad({ handlers, onLayout, ...drawing }: Props) {
  const { t } = useTranslation();
  // The white Rect lies inside the Drawing, so the sheet is part of the drawing itself and not
  // just a background of the view.
  return (
    <View
      accessible
      role="img"
      aria-label={t("procedures::options.signatureBlock")}
      style={[styles.pad, followsTouches]}
      onLayout={onLayout}
      {...handlers}
    >
      <Drawing {...drawing}>
        <Rect width={drawing.width} height={drawing.height} fill={Colors.white} />
      </Drawing>
    </View>
  );
}

const styles = StyleSheet.create({
  pad: {
    flex: 1,
    overflow: "hidden",
    borderWidth: 1,
    borderColor: Colors.accent,
    borderRadius: baseUnit,
  },
});
