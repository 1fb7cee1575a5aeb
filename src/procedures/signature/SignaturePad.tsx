import type { Ref } from "react";
import { type GestureResponderHandlers, type LayoutChangeEvent, StyleSheet, View } from "react-native";
import Svg, { Path, Rect } from "react-native-svg";
import { useTranslation } from "#/i18n/i18n";
import { followsTouches } from "#/platform/controls/touchStyles";
import type { Stroke } from "#/platform/media/drawIntoPicture";
import { Colors } from "#/theme/Colors";
import { Dimensions } from "#/theme/Dimensions";

interface Props {
  /** Of the picture that is saved, in pixels. */
  width: number;
  height: number;
  strokes: readonly Stroke[];
  handlers: GestureResponderHandlers;
  ref: Ref<Svg>;
  onLayout: (event: LayoutChangeEvent) => void;
}

export function SignaturePad({ width, height, strokes, handlers, ref, onLayout }: Props) {
  const { t } = useTranslation();
  return (
    <View
      accessible
      role="img"
      aria-label={t("procedures::options.signatureBlock")}
      style={[styles.pad, followsTouches]}
      onLayout={onLayout}
      {...handlers}
    >
      <View style={styles.drawing}>
        <Svg ref={ref} width="100%" height="100%" viewBox={`0 0 ${width} ${height}`}>
          <Rect width={width} height={height} fill={Colors.white} />
          {strokes.map((stroke, index) => (
            <Path
              key={index}
              d={stroke.path}
              stroke={stroke.color}
              strokeWidth={stroke.width}
              strokeLinecap="round"
              strokeLinejoin="round"
              fill="none"
            />
          ))}
        </Svg>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  pad: {
    flex: 1,
    overflow: "hidden",
    borderWidth: 1,
    borderColor: Colors.accent,
    borderRadius: Dimensions.baseUnit,
  },
  // Touches are located within the view that they hit: that must be the pad.
  drawing: { position: "absolute", inset: 0, pointerEvents: "none" },
});
