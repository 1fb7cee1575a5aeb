export interface StackFrame {
  method: string;
  filename: string;
  lineno?: number;
  colno?: number;
}

/** "at method (file:12:34)", "at file:12:34" and "method@file:12:34" */
const FRAME = /^\s*(?:at )?(?:(.*?)(?: \(|@))?([^\s()]+?)(?::(\d+))?(?::(\d+))?\)?\s*$/;

/** The steps that led to an error, the outermost first. */
export function parseStack(stack: string = ""): StackFrame[] {
  return stack
    .split("\n")
    .filter((line) => /:\d+\)?\s*$/.test(line))
    .map((line) => {
      const [, method, filename, lineno, colno] = FRAME.exec(line) ?? [];
      return {
        method: method || "?",
        filename: filename?.replace(/[?#].*$/, "") ?? "?",
        lineno: Number(lineno) || undefined,
        colno: Number(colno) || undefined,
      };
    })
    .toReversed();
}
