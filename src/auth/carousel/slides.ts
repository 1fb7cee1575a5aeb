/*
 * Pairs the translation keys of the four slides with their pictures. The first picture is imported
 * along with this module, while the others sit behind dynamic imports that are handed to the
 * loading helpers as functions, so building the list doesn't start them.
 */
import type { ComponentType, ReactNode } from "react";
import { AuthCarousel1 } from "#/auth/carousel/pictures/AuthCarousel1";
import { loadOnce } from "#/platform/runtime/loadOnce";
import { showWhenLoaded } from "#/platform/runtime/showWhenLoaded";
import type { IllustrationProps } from "#/ui/illustrations/Illustration";

/**
 * Hides the global Number type in this module. A further slide needs its number here before
 * makeSlide accepts it.
 */
type Number = 1 | 2 | 3 | 4;

export interface Slide {
  titleKey: `signIn::carouselSlides.slide${Number}.title`;
  /** The part of the title in bold type. */
  showcaseKey: `signIn::carouselSlides.slide${Number}.titleShowcase`;
  Picture: ComponentType<IllustrationProps>;
}

/**
 * Both keys come from one number, so a title can't be paired with another slide's bold part.
 */
const makeSlide = (number: Number, Picture: Slide["Picture"]): Slide => ({
  titleKey: `signIn::carouselSlides.slide${number}.title`,
  showcaseKey: `signIn::carouselSlides.slide${number}.titleShowcase`,
  Picture,
});

/** Only the first picture is needed at the start. */
const loadLater = (load: () => Promise<(props: IllustrationProps) => ReactNode>) =>
  showWhenLoaded(loadOnce(load));

export const slides = [
  makeSlide(1, AuthCarousel1),
  makeSlide(
    2,
    loadLater(async () => (await import("#/auth/carousel/pictures/AuthCarousel2")).AuthCarousel2),
  ),
  makeSlide(
    3,
    loadLater(async () => (await import("#/auth/carousel/pictures/AuthCarousel3")).AuthCarousel3),
  ),
  makeSlide(
    4,
    loadLater(async () => (await import("#/auth/carousel/pictures/AuthCarousel4")).AuthCarousel4),
  ),
];
