import { isAndroid } from "#/platform/device/device";

export const START_COLOR = "#ff0000";

const red = { name: "Red", value: START_COLOR };
const bright = [
  { name: "Yellow", value: "#ffff00" },
  { name: "Green", value: "#00ff00" },
  { name: "Blue", value: "#0000ff" },
];

export const palette = isAndroid
  ? [{ name: "Black", value: "#000000" }, { name: "White", value: "#fefefe" }, red, ...bright]
  : [red, { name: "Black", value: "#000000" }, { name: "White", value: "#ffffff" }, ...bright];
