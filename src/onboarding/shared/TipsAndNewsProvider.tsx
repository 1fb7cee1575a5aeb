import { createContext, type ReactNode } from "react";
import { type TipsAndNews, useTipsAndNews } from "#/onboarding/shared/useTipsAndNews";

export const TipsAndNewsContext = createContext<TipsAndNews | null>(null);

/** Holds the tips for the life of a screen. When they come or are closed, only their cards render anew. */
export function TipsAndNewsProvider({ children }: { children: ReactNode }) {
  return <TipsAndNewsContext value={useTipsAndNews()}>{children}</TipsAndNewsContext>;
}
