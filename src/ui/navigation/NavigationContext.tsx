import { createContext, type ReactNode } from "react";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentLayout } from "#/platform/navigation/types";

interface Navigation {
  pushInCurrentScreen: ((layout: ComponentLayout) => Promise<void>) | null;
}

const DEFAULT_NAVIGATION_CONTEXT: Navigation = { pushInCurrentScreen: null };

/** Lets content that isn't a screen itself, such as a mention in a message, open one on the current stack. */
export const NavigationContext = createContext(DEFAULT_NAVIGATION_CONTEXT);

interface Props {
  componentId: string;
  children: ReactNode;
}

export function NavigationContextProvider({ componentId, children }: Props) {
  const value = { pushInCurrentScreen: (layout: ComponentLayout) => navigation.push(componentId, layout) };
  return <NavigationContext value={value}>{children}</NavigationContext>;
}
