import type { ReactNode } from "react";
import { useIsOffline } from "#/data/store/offlineSettings";
import { makePlatformBasedCreateButton } from "#/layouts/buttons";
import { FloatingCreateButton } from "#/ui/lists/FloatingCreateButton";
import {
  type DynamicButtonProps,
  ProvideDynamicNavigationButton,
} from "#/ui/navigation/ProvideDynamicNavigationButton";

interface Props extends Pick<DynamicButtonProps, "componentId" | "onPress" | "getLayout" | "order"> {
  createButtonId: string;
  canCreate: boolean;
  /** A function receives what a press does, or undefined if the person can't create anything now. */
  children?: ReactNode | ((onCreate?: () => void) => ReactNode);
}

/** A create button, in the top bar or floating over the content, depending on the platform. Offline mode hides it. */
export function ProvideCreateButton({ createButtonId, canCreate, children, ...props }: Props) {
  const isOffline = useIsOffline();
  return (
    <ProvideDynamicNavigationButton
      {...props}
      id={createButtonId}
      makeButton={makePlatformBasedCreateButton}
      show={canCreate && !isOffline}
    >
      {(onCreate) => (
        <FloatingCreateButton onPress={onCreate}>
          {typeof children === "function" ? children(onCreate) : children}
        </FloatingCreateButton>
      )}
    </ProvideDynamicNavigationButton>
  );
}
