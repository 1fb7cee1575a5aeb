/*
 * Plays a single run of `progress` and derives the scale of each disc and of the tick from it, so
 * the parts can't drift apart. The discs overlap in time, each starting 0.05 after the one before,
 * and the tick follows once they have settled. `onDone` is handed to the same run.
 */
import { Animated, StyleSheet, View } from "react-native";
import { Colors } from "#/theme/Colors";
import { useOneRun } from "#/ui/hooks/useOneRun";
import { CheckmarkIcon } from "#/ui/icons/states";

/** Of the whole animation, in milliseconds. */
const DURATION = 3600;

/** From the lowest to the highest. */
const discs = [
  { size: 260, color: Colors.successTint, start: 0 },
  { size: 212, color: "#b3f0dc", start: 0.05 },
  { size: 164, color: Colors.success, start: 0.1 },
];

/** Three discs spring up, then the tick appears on them. */
export function OnboardingSuccessAnimation({ onDone }: { onDone: () => void }) {
  const progress = useOneRun(DURATION, onDone);

  // Maps a stretch of 0.24 of the run to a spring. With a start of 0.1 and an overshoot of 1.08,
  // the scale is 0 up to 0.1, 1.08 at 0.22, 0.97 at 0.28 and 1 from 0.34 on. Clamping holds both
  // ends; without it the scale would be negative before the start.
  const grow = (start: number, overshoot: number) =>
    progress.interpolate({
      inputRange: [start, start + 0.12, start + 0.18, start + 0.24],
      outputRange: [0, overshoot, 0.97, 1],
      extrapolate: "clamp",
    });

  return (
    <View style={styles.area}>
      {discs.map(({ size, color, start }) => (
        <Animated.View
          key={size}
          style={[
            styles.disc,
            { width: size, height: size, borderRadius: size / 2, backgroundColor: color },
            { transform: [{ scale: grow(start, 1.08) }] },
          ]}
        />
      ))}
      <Animated.View style={{ transform: [{ scale: grow(0.4, 1.15) }] }}>
        <CheckmarkIcon size={96} fill={Colors.white} />
      </Animated.View>
    </View>
  );
}

/**
 * Absolute discs take no room in the layout, so they and the tick share the centre of the area.
 */
const styles = StyleSheet.create({
  area: { width: "100%", maxWidth: 320, height: 320, alignItems: "center", justifyContent: "center" },
  disc: { position: "absolute" },
});
