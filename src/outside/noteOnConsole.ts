/**
 * Tells whoever looks at the console how the app is set up. Not at once: a browser that is written to while the program
 * loads reads all of it a second time, only to name the line.
 */
export const noteOnConsole = (...values: unknown[]): void => queueMicrotask(() => console.info(...values));

const noted = new Set<string>();

export function noteOnce(text: string): void {
  if (!noted.has(text)) noteOnConsole(text);
  noted.add(text);
}
