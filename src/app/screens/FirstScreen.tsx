import { AuthCarouselContainer } from "#/auth/carousel/AuthCarouselContainer";
import type { ScreenProps } from "#/layouts/screens";
import { FreezeWhileCovered } from "#/platform/navigation/FreezeWhileCovered";
import type { ComponentProps } from "#/platform/navigation/types";

/** It reads neither the service nor the store, and so is there before them. */
export const FirstScreen = (props: ScreenProps["auth.carousel"] & ComponentProps) => (
  <FreezeWhileCovered componentId={props.componentId}>
    <AuthCarouselContainer {...props} />
  </FreezeWhileCovered>
);
