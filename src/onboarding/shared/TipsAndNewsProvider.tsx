import { createContext, type ReactNode } from "react";
import { type TipsAndNews, useTipsAndNews } from "#/onboarding/shared/useTipsAndNews";

export const TipsAndNewsContext = createContext<TipsAndNews | null>(null);

/** Keeps the tips as long as the screen exists. When they change, only their cards render again. */
export function TipsAndNewsProvider({ children }: { children: ReactNode }) {
  return <TipsAndNewsContext value={useTipsAndNews()}>{children}</TipsAndNewsContext>;
}
