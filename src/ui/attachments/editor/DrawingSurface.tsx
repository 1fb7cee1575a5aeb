import type { Ref } from "react";
import { type GestureResponderHandlers, StyleSheet, View } from "react-native";
import Svg, { Image, Path } from "react-native-svg";
import type { Stroke } from "#/platform/media/drawIntoPicture";
import { followsTouches } from "#/platform/controls/touchStyles";

interface Props {
  address: string;
  /** In pixels. */
  width: number;
  height: number;
  /** Points on screen for each pixel. */
  scale: number;
  strokes: readonly Stroke[];
  handlers: GestureResponderHandlers;
  ref: Ref<Svg>;
}

/** The picture with its strokes. The picture is part of the drawing, since phones save what is drawn here. */
export function DrawingSurface({ address, width, height, scale, strokes, handlers, ref }: Props) {
  return (
    <View style={[followsTouches, { width: width * scale, height: height * scale }]} {...handlers}>
      <View style={styles.drawing}>
        <Svg ref={ref} width="100%" height="100%" viewBox={`0 0 ${width} ${height}`}>
          <Image href={{ uri: address }} width={width} height={height} />
          {strokes.map((stroke, index) => (
            <Path
              // Strokes are only added and taken back at the end.
              // eslint-disable-next-line react/no-array-index-key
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
  // Touches are measured from the edge of what they hit: that must be the surface, never a stroke.
  drawing: { flex: 1, pointerEvents: "none" },
});
