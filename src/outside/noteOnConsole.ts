/**
 * Tells whoever looks at the console how the app is set up. It waits until the program has loaded: to name the line of
 * an earlier message, the browser would read the whole program a second time.
 */
export const noteOnConsole = (...values: unknown[]): void => queueMicrotask(() => console.info(...values));

const noted = new Set<string>();

export function noteOnce(text: string): void {
  if (!noted.has(text)) noteOnConsole(text);
  noted.add(text);
}
