/*
 * Keeps the index of the active slide as state, since the screen shows it, and the count for the
 * exit event in refs, since changing those needs no render.
 */
import { useRef, useState } from "react";
import { Analytics } from "#/outside/Analytics";
import { useAppearance } from "#/platform/navigation/useAppearance";

/** The slide on screen. Reports how many slides the person had seen when they left. */
export function useSlidesSeen(componentId: string) {
  const [activeSlide, setActiveSlide] = useState(0);
  const slidesSeen = useRef(0);
  const isVisible = useRef(false);

  useAppearance(componentId, {
    onAppear: () => {
      isVisible.current = true;
      // Each appearance starts the count afresh from the slide then active.
      slidesSeen.current = activeSlide;
    },
    onDisappear: () => {
      isVisible.current = false;
      Analytics.trackEvent("Onboarding::AuthCarouselExit", {
        slidesSeen: slidesSeen.current,
        seenAllSlides: slidesSeen.current >= 3,
      });
    },
  });

  return {
    activeSlide,
    onSnapToItem: (index: number) => {
      setActiveSlide(index);
      // A snap while the screen is hidden still changes the active slide, but isn't counted.
      if (isVisible.current) slidesSeen.current += 1;
    },
  };
}
