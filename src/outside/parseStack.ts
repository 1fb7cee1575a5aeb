interface StackFrame {
  method: string;
  filename: string;
  lineno: number;
  colno: number;
}

/** "at method (file:12:34)", on phones "at method (address at file:12:34)", "at file:12:34" or "method@file:12:34" */
const FRAME = /^\s*(?:at )?(?:(.*?) ?[(@])?(?:address at )?([^\s()]+):(\d+):(\d+)\)?$/;

/** The steps that led to an error, the outermost first. */
export function parseStack(stack: string = ""): StackFrame[] {
  return stack
    .split("\n")
    .flatMap((line) => {
      const [, method, filename, lineno, colno] = FRAME.exec(line) ?? [];
      if (!filename) return [];
      const position = { lineno: Number(lineno), colno: Number(colno) };
      return [{ method: method || "?", filename: filename.replace(/[?#].*$/, ""), ...position }];
    })
    .toReversed();
}
