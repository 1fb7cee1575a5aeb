const LINES = 48;

/** The characters that a PDF's standard fonts know, made harmless within a text. */
const literal = (text: string) =>
  text
    .normalize("NFC")
    .replace(/[^\x20-\xff]/g, "?")
    .replace(/[\\()]/g, "\\$&");

/** A plain document of text lines, a heading first. Each group of lines begins on a new page. */
export function makePdf(...groups: (readonly string[])[]): Buffer {
  const pages: string[][] = [];
  for (const lines of groups)
    for (let start = 0; start < Math.max(lines.length, 1); start += LINES)
      pages.push(lines.slice(start, start + LINES));
  const objects = [
    "<</Type/Catalog/Pages 2 0 R>>",
    `<</Type/Pages/Count ${pages.length}/Kids[${pages.map((_, index) => `${index * 2 + 4} 0 R`).join(" ")}]>>`,
    "<</Type/Font/Subtype/Type1/BaseFont/Helvetica/Encoding/WinAnsiEncoding>>",
  ];
  for (const [index, page] of pages.entries()) {
    const text = page.map((line, place) => {
      const size = index + place === 0 ? 18 : 11;
      return `/F1 ${size} Tf (${literal(line)}) Tj T*`;
    });
    const content = `BT 15 TL 50 790 Td ${text.join("\n")} ET`;
    objects.push(
      `<</Type/Page/Parent 2 0 R/MediaBox[0 0 595 842]/Resources<</Font<</F1 3 0 R>>>>/Contents ${index * 2 + 5} 0 R>>`,
      `<</Length ${content.length}>>stream\n${content}\nendstream`,
    );
  }
  let body = "%PDF-1.4\n";
  const offsets = objects.map((object, index) => {
    const offset = body.length;
    body += `${index + 1} 0 obj${object}endobj\n`;
    return `${String(offset).padStart(10, "0")} 00000 n \n`;
  });
  const table = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${offsets.join("")}`;
  const end = `trailer<</Size ${objects.length + 1}/Root 1 0 R>>\nstartxref\n${body.length}\n%%EOF`;
  return Buffer.from(body + table + end, "latin1");
}
