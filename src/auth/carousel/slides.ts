import type { ComponentType } from "react";
import { AuthCarousel1 } from "#/auth/carousel/pictures/AuthCarousel1";
import { AuthCarousel2 } from "#/auth/carousel/pictures/AuthCarousel2";
import { AuthCarousel3 } from "#/auth/carousel/pictures/AuthCarousel3";
import { AuthCarousel4 } from "#/auth/carousel/pictures/AuthCarousel4";
import type { IllustrationProps } from "#/ui/illustrations/Illustration";

type Number = 1 | 2 | 3 | 4;

export interface Slide {
  titleKey: `signIn::carouselSlides.slide${Number}.title`;
  /** What stands out in the title. */
  showcaseKey: `signIn::carouselSlides.slide${Number}.titleShowcase`;
  Picture: ComponentType<IllustrationProps>;
}

const makeSlide = (number: Number, Picture: Slide["Picture"]): Slide => ({
  titleKey: `signIn::carouselSlides.slide${number}.title`,
  showcaseKey: `signIn::carouselSlides.slide${number}.titleShowcase`,
  Picture,
});

export const slides = [
  makeSlide(1, AuthCarousel1),
  makeSlide(2, AuthCarousel2),
  makeSlide(3, AuthCarousel3),
  makeSlide(4, AuthCarousel4),
];
