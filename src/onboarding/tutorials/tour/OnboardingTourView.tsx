import { useEffect, useRef, useState } from "react";
import { Animated, StyleSheet, View, type ViewStyle } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Pressable } from "#/platform/controls/Pressable";
import { placeBubble } from "#/onboarding/tutorials/tour/placeBubble";
import { TourBubble } from "#/onboarding/tutorials/tour/TourBubble";
import { type TourStep, tourSteps } from "#/onboarding/tutorials/tour/tourSteps";
import { hasNativeAnimation } from "#/platform/controls/hasNativeAnimation";
import { isAndroid, isIOS, isTablet } from "#/platform/device/device";
import { useTabFrame } from "#/platform/navigation/useTabFrame";
import { Colors } from "#/theme/Colors";
import { useLayout } from "#/ui/hooks/useLayout";

interface Props {
  step: TourStep;
  onNext: () => void;
  onSkip: () => void;
  onPressTab: () => void;
}

const FADE_DURATION = 300;
const ARROW_SIZE = 12;

const isIPad = isIOS && isTablet;
const OUTER_CIRCLE = isIPad ? 160 : 112;
const INNER_CIRCLE = isIPad ? 136 : 88;

const getBubbleWidth = (screenWidth: number) =>
  isAndroid ? Math.min(screenWidth, 640) : screenWidth * (isIPad ? 0.86 : 1);

/** A speech bubble above the tab bar, which points at the step's tab. Touches beside the two reach the screen below. */
export function OnboardingTourView({ step, onNext, onSkip, onPressTab }: Props) {
  const screen = useRef<View>(null);
  const { width, height, onLayout } = useLayout();
  const insets = useSafeAreaInsets();
  const tab = useTabFrame(tourSteps[step].tab, screen, { width, height });
  const [opacity] = useState(() => new Animated.Value(0));

  useEffect(() => {
    Animated.timing(opacity, {
      toValue: 1,
      duration: FADE_DURATION,
      useNativeDriver: hasNativeAnimation,
    }).start();
  }, [opacity]);

  // On a screen without the tab bar, the bubble points at nothing.
  const target = tab && { x: tab.x + tab.width / 2, y: tab.y + tab.height / 2 };
  const bottom = tab ? height - tab.y + ARROW_SIZE : insets.bottom;
  const bubbleWidth = getBubbleWidth(width);

  return (
    <View ref={screen} style={styles.screen} onLayout={onLayout}>
      <Animated.View style={[styles.screen, { opacity }]}>
        {target && (
          <>
            <View style={[styles.circle, styles.picture, circleAround(target, OUTER_CIRCLE)]} />
            {/* Keyboards and screen readers use the tab itself. */}
            <Pressable
              aria-hidden
              tabIndex={-1}
              testID="tour-highlight"
              style={[styles.circle, circleAround(target, INNER_CIRCLE)]}
              onPress={onPressTab}
            />
            <View
              style={[
                styles.arrow,
                styles.picture,
                { left: target.x - ARROW_SIZE / 2, bottom: bottom - ARROW_SIZE / 2 },
              ]}
            />
          </>
        )}
        {width > 0 && (
          <View
            style={[
              styles.bubble,
              { bottom, width: bubbleWidth, left: placeBubble(width, bubbleWidth, target?.x) },
            ]}
          >
            <TourBubble step={step} onNext={onNext} onSkip={onSkip} />
          </View>
        )}
      </Animated.View>
    </View>
  );
}

const circleAround = ({ x, y }: { x: number; y: number }, size: number): ViewStyle => ({
  left: x - size / 2,
  top: y - size / 2,
  width: size,
  height: size,
  borderRadius: size / 2,
});

const styles = StyleSheet.create({
  // The circles reach beyond the screen's edges.
  screen: { flex: 1, overflow: "hidden", pointerEvents: "box-none" },
  picture: { pointerEvents: "none" },
  circle: { position: "absolute", opacity: 0.1, backgroundColor: Colors.accent },
  arrow: {
    position: "absolute",
    width: ARROW_SIZE,
    height: ARROW_SIZE,
    backgroundColor: Colors.accent,
    transform: [{ rotate: "45deg" }],
  },
  bubble: { position: "absolute" },
});
