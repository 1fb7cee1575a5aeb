/** Gets a part of the program that is needed only now. A phone has it already, a browser must fetch it. */
export const loadCode = <Code>(load: () => Promise<Code>): Promise<Code> => load();

/** Until the result is called, a browser begins anew where code is missing and the person waits for it. */
export const beginAnewWithoutCode =
  (_isAwaited: () => boolean): (() => void) =>
  () => {};
