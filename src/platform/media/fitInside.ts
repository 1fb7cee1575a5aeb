interface Size {
  width: number;
  height: number;
}

/** The size in its own proportions, made smaller where it exceeds a limit, never larger. */
export function fitInside({ width, height }: Size, limits: { maxWidth: number; maxHeight: number }): Size {
  const scale = Math.min(1, limits.maxWidth / width, limits.maxHeight / height);
  return scale < 1
    ? { width: Math.max(1, Math.round(width * scale)), height: Math.max(1, Math.round(height * scale)) }
    : { width, height };
}
