import { Animated, StyleSheet } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { Analytics } from "#/outside/Analytics";
import { Colors } from "#/theme/Colors";
import { Touchable } from "#/ui/controls/Touchable";
import { useDidMount } from "#/ui/hooks/useDidMount";
import { useOneRun } from "#/ui/hooks/useOneRun";
import { DoneCheckmarkIcon } from "#/ui/icons/states";

const DURATION = 1600;
const SPARKS = [Colors.accent, Colors.orange, Colors.success, Colors.pink, Colors.purple, Colors.yellow];

interface Props {
  /** Called when the animation has ended or was tapped away. */
  onDone: () => void;
}

export function WorkOrderCompleteAnimation({ onDone }: Props) {
  const { t } = useTranslation();
  const progress = useOneRun(DURATION, onDone);
  useDidMount(() => Analytics.trackEvent("WorkOrderDetails::WorkOrderCompleteAnimation"));

  const over = (inputRange: number[], outputRange: number[]) =>
    progress.interpolate({ inputRange, outputRange, extrapolate: "clamp" });

  return (
    <Touchable
      aria-label={t("actions.close")}
      activeOpacity={1}
      style={[StyleSheet.absoluteFill, styles.cover]}
      onPress={onDone}
    >
      <Animated.View
        style={[
          StyleSheet.absoluteFill,
          styles.backdrop,
          { opacity: over([0, 0.28, 0.57, 1], [0, 0.15, 0.15, 0]) },
        ]}
      />
      {[...SPARKS, ...SPARKS].map((backgroundColor, index) => (
        <Animated.View
          key={index}
          style={[
            styles.spark,
            {
              backgroundColor,
              opacity: over([0.12, 0.2, 0.5, 0.7], [0, 1, 1, 0]),
              transform: [
                { rotate: `${30 * index}deg` },
                { translateY: over([0.12, 0.35, 0.7], [-60, -130, -160]) },
              ],
            },
          ]}
        />
      ))}
      <Animated.View
        style={[
          styles.disc,
          { opacity: over([0.8, 1], [1, 0]), transform: [{ scale: over([0, 0.16, 0.26], [0, 1.15, 1]) }] },
        ]}
      >
        <DoneCheckmarkIcon size={88} fill={Colors.white} />
      </Animated.View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  cover: { alignItems: "center", justifyContent: "center" },
  backdrop: { backgroundColor: Colors.black },
  spark: { position: "absolute", width: 8, height: 22, borderRadius: 4 },
  disc: { padding: 28, borderRadius: 72, backgroundColor: Colors.success },
});
