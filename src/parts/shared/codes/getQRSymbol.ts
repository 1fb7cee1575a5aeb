import { encode } from "uqr";

/** The dark squares as one path, on a grid of `modules` by `modules`. Undefined if the text is too long for a code. */
export function getQRSymbol(text: string): { modules: number; path: string } | undefined {
  try {
    const { data, size } = encode(text, { ecc: "Q", border: 0 });
    const squares = data.flatMap((row, y) => row.map((isDark, x) => (isDark ? `M${x} ${y}h1v1h-1z` : "")));
    return { modules: size, path: squares.join("") };
  } catch (error) {
    if (error instanceof RangeError) return undefined;
    throw error;
  }
}
