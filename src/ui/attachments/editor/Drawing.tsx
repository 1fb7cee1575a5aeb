import type { ReactNode, Ref } from "react";
import { StyleSheet, View } from "react-native";
import Svg, { Path } from "react-native-svg";
import type { Stroke } from "#/platform/media/drawIntoPicture";

export interface DrawingProps {
  /** The size of the saved picture, in pixels. */
  width: number;
  height: number;
  strokes: readonly Stroke[];
  ref: Ref<Svg>;
}

/** The strokes and, as `children`, the picture under them: phones save exactly what this draws. */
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
          // Strokes are only added and removed at the end.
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
  // Touch positions count from the edge of the view that was hit. That must be the view around it, never a stroke.
  drawing: { position: "absolute", inset: 0, pointerEvents: "none" },
});
