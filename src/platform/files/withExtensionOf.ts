const EXTENSIONS: Partial<Record<string, RegExp>> = {
  "image/jpeg": /\.jpe?g$/i,
  "image/png": /\.png$/i,
};

/** A converted picture's name must not promise its old format: "IMG_1.HEIC" becomes "IMG_1.jpg". */
export function withExtensionOf(name: string, type: "image/jpeg" | "image/png"): string {
  if (EXTENSIONS[type]?.test(name)) return name;
  return `${name.replace(/\.[^./]*$/, "")}.${type === "image/png" ? "png" : "jpg"}`;
}
