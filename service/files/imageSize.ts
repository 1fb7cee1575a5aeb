interface Size {
  width: number | null;
  height: number | null;
}

/** The size that a PNG or JPEG file states; nothing for anything else. */
export function imageSize(content: Buffer): Size {
  if (content.length > 24 && content.toString("latin1", 1, 4) === "PNG") {
    return { width: content.readUInt32BE(16), height: content.readUInt32BE(20) };
  }
  if (content.length > 4 && content.readUInt16BE(0) === 0xffd8) return jpegSize(content);
  return { width: null, height: null };
}

/** Segments follow each other, each with its length; the one that starts the frame holds the size. */
function jpegSize(content: Buffer): Size {
  let at = 2;
  while (at + 9 < content.length && content[at] === 0xff) {
    const marker = content[at + 1] ?? 0;
    const startsFrame = marker >= 0xc0 && marker <= 0xcf && ![0xc4, 0xc8, 0xcc].includes(marker);
    if (startsFrame) return { height: content.readUInt16BE(at + 5), width: content.readUInt16BE(at + 7) };
    at += 2 + content.readUInt16BE(at + 2);
  }
  return { width: null, height: null };
}
