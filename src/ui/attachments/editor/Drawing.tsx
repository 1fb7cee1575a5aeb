import type { ReactNode, Ref } from "react";
import { StyleSheet, View } from "react-native";
import Svg, { Path } from "react-native-svg";
import type { Stroke } from "#/platform/media/drawIntoPicture";

export interface DrawingProps {
  /** Of the picture that is saved, in pixels. */
  width: number;
  height: number;
  strokes: readonly Stroke[];
  ref: Ref<Svg>;
}

/** Fills the view that follows the finger. What lies under the strokes is part of it, since phones save what is drawn here. */
export const Drawing = ({
  width,
  height,
  strokes,
  ref,
  children,
}: DrawingProps & { children: ReactNode }) => (
  <View style={styles.drawing}>
    <Svg ref={ref} width="100%" height="100%" viewBox={`0 0 ${width} ${height}`}>
      {children}
      {strokes.map((stroke, index) => (
        <Path
          // Strokes are only added and taken back at the end.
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
);

const styles = StyleSheet.create({
  // Touches are measured from the edge of what they hit: that must be the view around, never a stroke.
  drawing: { position: "absolute", inset: 0, pointerEvents: "none" },
});
