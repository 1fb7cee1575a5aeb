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
  /** Turns by itself after this many milliseconds, and from the last slide to the first. */
  interval?: number;
  /** Called when the slides have stopped at another one. */
  onSnapToItem: (index: number) => void;
}

/** Slides side by side, one of them in view. */
export function Carousel({ ref, children, slideWidth, interval, onSnapToItem }: Props) {
  const slides = Children.toArray(children);
  const scrollView = useRef<ScrollView>(null);
  const current = useRef(0);
  /** Where `snapToNext` has sent the slides. If it is called again while they move, it goes on from there. */
  const target = useRef(0);
  const [isHeld, setHeld] = useState(false);
  // The first slide is drawn without waiting for the others.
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

  // A layout effect, because those are undone while another screen covers this one: the slides then stand still.
  useLayoutEffect(() => {
    if (interval === undefined || isHeld) return undefined;
    const timer = setInterval(() => scrollTo(current.current + 1, true), interval);
    return () => clearInterval(timer);
  });

  // When the window is turned or resized, the same slide stays visible.
  useLayoutEffect(() => {
    if (current.current === 0) return;
    scrollView.current?.scrollTo({ x: current.current * slideWidth, animated: false });
  }, [slideWidth]);

  function handleScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const position = nativeEvent.contentOffset.x / slideWidth;
    const index = Math.round(position);
    if (Math.abs(position - index) * slideWidth > 1) return;
    // Behind the last slide lies a copy of the first: from there the slides jump unseen to the first itself.
    if (index === slides.length) scrollTo(0, false);
    const arrived = index % slides.length;
    if (arrived === current.current) return;
    // A slide that is passed on the way to the target leaves the target alone. Any other was swiped to.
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
