/**
 * Makes sample pictures as SVG text inside data addresses, so they need no files or network. The
 * encoding is needed because colors such as `#FFCC00` contain a number sign, which would otherwise
 * start the fragment of the address.
 */
const toAddress = (svg: string) => `data:image/svg+xml,${encodeURIComponent(svg)}`;

/** A scene with a horizon and a sun, so that cropping, turning and blurring are visible. */
const draw = (width: number, height: number, sky: string, ground: string) =>
  toAddress(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">` +
      `<rect width="100%" height="100%" fill="${sky}"/>` +
      `<circle cx="${width * 0.7}" cy="${height * 0.3}" r="${Math.min(width, height) * 0.12}" fill="#FFCC00"/>` +
      `<path d="M0 ${height * 0.7}L${width * 0.35} ${height * 0.4}L${width * 0.6} ${height * 0.65}L${width} ${height * 0.5}V${height}H0z" fill="${ground}"/>` +
      `</svg>`,
  );

/**
 * `width` and `height` repeat what was passed to `draw` and must stay equal to it. In the first
 * picture the sun is centered at 896, 288 with a radius of 960 * 0.12 = 115.2.
 */
export const samplePictures = [
  { resizableUrl: draw(1280, 960, "#cae1f8", "#677888"), width: 1280, height: 960, fileName: "pump.jpg" },
  { resizableUrl: draw(960, 1280, "#FFE5DF", "#855EF4"), width: 960, height: 1280, fileName: "valve.jpg" },
  { resizableUrl: draw(1280, 400, "#DDF9FC", "#01c88c"), width: 1280, height: 400, fileName: "belt.jpg" },
] as const;
