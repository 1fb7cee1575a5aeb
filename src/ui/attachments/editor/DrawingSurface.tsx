import { type GestureResponderHandlers, View } from "react-native";
import { Image } from "react-native-svg";
import { followsTouches } from "#/platform/controls/touchStyles";
import { Drawing, type DrawingProps } from "#/ui/attachments/editor/Drawing";

interface Props extends DrawingProps {
  address: string;
  /** Points on screen for each pixel. */
  scale: number;
  handlers: GestureResponderHandlers;
}

/** The picture with its strokes. */
export function DrawingSurface({ address, scale, handlers, ...drawing }: Props) {
  const { width, height } = drawing;
  return (
    <View style={[followsTouches, { width: width * scale, height: height * scale }]} {...handlers}>
      <Drawing {...drawing}>
        <Image href={{ uri: address }} width={width} height={height} />
      </Drawing>
    </View>
  );
}
