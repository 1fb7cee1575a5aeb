/*
 * Runs one looping value from 0 to 2 and derives every movement from it, so the turn and the
 * slides can't drift apart. The outer view turns and the chevrons slide within it, so they move
 * along an axis that turns too.
 */
import { useEffect, useState } from "react";
import { Animated, Easing, StyleSheet, View } from "react-native";
import Svg, { Path } from "react-native-svg";
import { hasNativeAnimation } from "#/platform/controls/hasNativeAnimation";

/** Duration in milliseconds. */
const HALF_TURN = 1000;
/**
 * The chevrons are drawn around 75, 75, the middle of this square, and nothing scales them: with
 * another size the logo would turn off centre.
 */
const SIZE = 150;

/** The two halves of the app's logo turn, and with each half turn slide across each other and back. */
export function ChevronSpinner() {
  // Created once and kept for all renders, so a render doesn't restart the movement.
  const [turns] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const turnTo = (toValue: number) =>
      Animated.timing(turns, {
        toValue,
        duration: HALF_TURN,
        easing: Easing.inOut(Easing.cubic),
        useNativeDriver: hasNativeAnimation,
      });
    // Each round starts again at 0. That doesn't show, as 360 degrees looks like 0 and both slides
    // are back at 0.
    const animation = Animated.loop(Animated.sequence([turnTo(1), turnTo(2)]));
    animation.start();
    return () => animation.stop();
  }, [turns]);

  const rotate = turns.interpolate({ inputRange: [0, 2], outputRange: ["0deg", "360deg"] });
  // At 0.5 and 1.5 the halves have changed places: the left one spans x = 44 to 64, and 42 further
  // is 86 to 106, where the right one was.
  const slide = (distance: number) =>
    turns.interpolate({ inputRange: [0, 0.5, 1, 1.5, 2], outputRange: [0, distance, 0, distance, 0] });
  return (
    <View aria-hidden style={styles.area}>
      <Animated.View style={[styles.fill, { transform: [{ rotate }] }]}>
        <Chevron d="M64 45 44 75l20 30" color="#022140" translateX={slide(42)} />
        <Chevron d="M86 45l20 30-20 30" color="#0181fd" translateX={slide(-42)} />
      </Animated.View>
    </View>
  );
}

interface ChevronProps {
  d: string;
  color: string;
  translateX: Animated.AnimatedInterpolation<number>;
}

const Chevron = ({ d, color, translateX }: ChevronProps) => (
  <Animated.View style={[styles.fill, { transform: [{ translateX }] }]}>
    <Svg width={SIZE} height={SIZE}>
      <Path d={d} stroke={color} strokeWidth={12} strokeLinecap="round" strokeLinejoin="round" fill="none" />
    </Svg>
  </Animated.View>
);

const styles = StyleSheet.create({
  area: { width: SIZE, height: SIZE },
  fill: { position: "absolute", inset: 0 },
});
