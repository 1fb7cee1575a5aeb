import { useEffect, useEffectEvent, useState } from "react";
import { Animated, Easing } from "react-native";
import { hasNativeAnimation } from "#/platform/controls/hasNativeAnimation";

/** Runs once from 0 to 1, evenly, in `duration` milliseconds. */
export function useOneRun(duration: number, onDone: () => void): Animated.Value {
  const [progress] = useState(() => new Animated.Value(0));
  const finish = useEffectEvent(onDone);

  useEffect(() => {
    const animation = Animated.timing(progress, {
      toValue: 1,
      duration,
      easing: Easing.linear,
      useNativeDriver: hasNativeAnimation,
    });
    animation.start(({ finished }) => finished && finish());
    return () => animation.stop();
  }, [progress, duration]);

  return progress;
}
