import { type ReactNode, use } from "react";
import { PressableText } from "#/platform/controls/PressableText";
import type { ComponentLayout } from "#/platform/navigation/types";
import { type ColorName, Colors } from "#/theme/Colors";
import { Fonts } from "#/theme/Fonts";
import { NavigationContext } from "#/ui/navigation/NavigationContext";

interface Props {
  getLayout: () => ComponentLayout;
  color?: ColorName;
  children: ReactNode;
}

/** Words within a sentence that open a screen on the current stack. */
export function ScreenLink({ getLayout, color = "accent", children }: Props) {
  const { pushInCurrentScreen } = use(NavigationContext);
  return (
    <PressableText
      role="link"
      style={{ color: Colors[color], fontWeight: Fonts.weightSemiBold }}
      onPress={() => void pushInCurrentScreen?.(getLayout())}
    >
      {children}
    </PressableText>
  );
}
