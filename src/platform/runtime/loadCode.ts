/**
 * Gets a part of the program that is needed only now. A phone has it already, a browser must fetch it, and begins anew if
 * that fails while the part `isAwaited`.
 */
export const loadCode = <Code>(load: () => Promise<Code>, _isAwaited?: () => boolean): Promise<Code> =>
  load();
