import { loadCode } from "#/platform/runtime/loadCode";

/** A part of the program that comes when it is first needed, and is there at once from then on. */
export interface Part<Code> {
  readonly code?: Code;
  readonly load: (isAwaited?: () => boolean) => Promise<Code>;
}

export function loadOnce<Code>(load: () => Promise<Code>): Part<Code> {
  let code: Code | undefined;
  return {
    get code() {
      return code;
    },
    load: async (isAwaited) => (code ??= await loadCode(load, isAwaited)),
  };
}
