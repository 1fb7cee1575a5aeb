/** The name of a wrapper in React's tools: "ScreenProvider(screens.workorders)". */
export const describeScreen = (
  wrapper: string,
  { displayName, name }: { displayName?: string; name: string },
): string => `${wrapper}(${displayName || name || "Component"})`;
