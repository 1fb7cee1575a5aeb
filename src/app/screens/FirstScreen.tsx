import { AuthCarouselContainer } from "#/auth/carousel/AuthCarouselContainer";
import type { PropsOf } from "#/layouts/screens";
import { FreezeWhileCovered } from "#/platform/navigation/FreezeWhileCovered";

/** It reads neither the service nor the store, and so is there before them. */
export const FirstScreen = (props: PropsOf<"auth.carousel">) => (
  <FreezeWhileCovered componentId={props.componentId}>
    <AuthCarouselContainer {...props} />
  </FreezeWhileCovered>
);
