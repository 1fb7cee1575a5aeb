import {
  Children,
  type ReactNode,
  type Ref,
  useDeferredValue,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from "react";
import { type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View } from "react-native";
import { ScrollView } from "#/ui/containers/ScrollView";

export interface CarouselHandle {
  snapToNext: () => void;
}

interface Props {
  ref?: Ref<CarouselHandle>;
  /** One slide each. */
  children: ReactNode;
  slideWidth: number;
  /** Turns by itself after this many milliseconds, from the last slide to the first. */
  interval?: number;
  /** The slides have come to rest at this one. */
  onSnapToItem: (index: number) => void;
}

/** Slides side by side, of which one is in sight. */
export function Carousel({ ref, children, slideWidth, interval, onSnapToItem }: Props) {
  const slides = Children.toArray(children);
  const scrollView = useRef<ScrollView>(null);
  const current = useRef(0);
  /** Where "Next" has sent the slides. Pressed again before they rest, it goes on from there. */
  const target = useRef(0);
  const [isHeld, setHeld] = useState(false);
  // The first slide needn't wait until the others are drawn.
  const hasOthers = useDeferredValue(true, false);

  const scrollTo = (index: number, animated: boolean) =>
    scrollView.current?.scrollTo({ x: index * slideWidth, animated });
  useImperativeHandle(ref, () => ({
    snapToNext() {
      target.current = Math.min(
        target.current + 1,
        interval === undefined ? slides.length - 1 : slides.length,
      );
      scrollTo(target.current, true);
    },
  }));

  // As a layout effect it rests while another screen covers this one.
  useLayoutEffect(() => {
    if (interval === undefined || isHeld) return undefined;
    const timer = setInterval(() => scrollTo(current.current + 1, true), interval);
    return () => clearInterval(timer);
  });

  // The window was turned or resized: the same slide stays in sight.
  useLayoutEffect(() => {
    if (current.current === 0) return;
    scrollView.current?.scrollTo({ x: current.current * slideWidth, animated: false });
  }, [slideWidth]);

  function handleScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const position = nativeEvent.contentOffset.x / slideWidth;
    const index = Math.round(position);
    if (Math.abs(position - index) * slideWidth > 1) return;
    // The copy of the first slide after the last one gives its place to the first.
    if (index === slides.length) scrollTo(0, false);
    const arrived = index % slides.length;
    if (arrived === current.current) return;
    // Passing a slide on the way to the target changes nothing; a swipe does.
    if (arrived < current.current || arrived > target.current) target.current = arrived;
    current.current = arrived;
    onSnapToItem(arrived);
  }

  return (
    <ScrollView
      ref={scrollView}
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={handleScroll}
      onTouchStart={() => setHeld(true)}
      onTouchEnd={() => setHeld(false)}
      onTouchCancel={() => setHeld(false)}
      style={[styles.slides, { width: slideWidth }]}
    >
      {slides.map((slide, index) => (
        <View key={index} style={{ width: slideWidth }}>
          {(index === 0 || hasOthers) && slide}
        </View>
      ))}
      {interval !== undefined && (
        <View aria-hidden style={{ width: slideWidth }}>
          {hasOthers && slides[0]}
        </View>
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ slides: { flexGrow: 0 } });
