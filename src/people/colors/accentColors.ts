/** The colours for teams, vendors and vendor contacts, with their names for screen readers. */
export const AccentColors = [
  { color: "#1887FC", name: "blue" },
  { color: "#01C88C", name: "green" },
  { color: "#FFAA2B", name: "orange" },
  { color: "#FF3835", name: "red" },
  { color: "#3FCBBB", name: "turquoise" },
  { color: "#FF4A80", name: "pink" },
  { color: "#855EF4", name: "purple" },
  { color: "#FF7C60", name: "coral" },
] as const;

export const getRandomAccentColor = (): string =>
  (AccentColors[Math.floor(Math.random() * AccentColors.length)] ?? AccentColors[0]).color;
