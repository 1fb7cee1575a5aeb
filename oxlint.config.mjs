/** From the top floor down: a room imports from the rooms before it alone. */
const FLOORS = [
  "platform",
  "config",
  "outside",
  "data",
  "session",
  "translations",
  "i18n",
  "theme",
  "layouts",
  "ui",
];

/** Side by side below the floors, and above `app`. They import from each other only what lies in `shared/`. */
const AREAS = [
  "auth",
  "workorders",
  "procedures",
  "offline",
  "messaging",
  "equipment",
  "parts",
  "meters",
  "requests",
  "people",
  "settings",
  "overview",
  "onboarding",
];

const allOf = (room) => `#/${room}/**`;

const below = (rooms) => ({
  group: rooms.map(allOf),
  message: "A room imports from the rooms above it alone: see CODE.md.",
});

const behindTheDoorsOf = (areas) => ({
  group: areas.flatMap((area) => [allOf(area), `!${allOf(`${area}/shared`)}`]),
  message: "Areas share through their shared/ folders: see CODE.md.",
});

const SCROLLING = {
  name: "react-native",
  importNames: ["FlatList", "ScrollView", "SectionList"],
  message:
    "It swallows a tap while the keyboard is up: take #/ui/containers/ScrollView, or the list of #/ui/lists.",
};

const PRESSING = {
  name: "react-native",
  importNames: ["Pressable"],
  message: "It takes a double tap for two: take #/ui/controls/Touchable.",
};

const PRESSED_TEXT = {
  propName: "onPress",
  disallowedFor: ["Text"],
  message: "It takes a double tap for two: take #/platform/controls/PressableText.",
};

const CLOCK = {
  name: "date-fns",
  importNames: [
    "endOfToday",
    "formatDistanceToNow",
    "formatDistanceToNowStrict",
    "isFuture",
    "isPast",
    "isThisWeek",
    "isToday",
    "isTomorrow",
    "isYesterday",
    "startOfToday",
    "startOfTomorrow",
  ],
  message: "It reads the clock unseen: take the time as a parameter, and give it with useAtThisMoment.",
};

const refuse = (room, ...patterns) => ({
  files: [`src/${room}/**`],
  rules: { "no-restricted-imports": ["error", { patterns, paths: [SCROLLING, PRESSING, CLOCK] }] },
});

export default {
  plugins: ["typescript", "react", "import", "unicorn", "oxc", "vitest"],
  categories: { correctness: "error", suspicious: "error" },
  rules: {
    "import/no-cycle": "error",
    "import/no-duplicates": "error",
    "typescript/no-explicit-any": "error",
    "typescript/no-non-null-assertion": "error",
    "react/react-in-jsx-scope": "off",
    "react/style-prop-object": "off",
    "import/no-unassigned-import": "off",
    "react/rules-of-hooks": "error",
    // What reads the clock while rendering keeps its first answer: see useAtThisMoment.
    "react/purity": "error",
    "no-nested-ternary": "error",
    "no-shadow": "off",
    "no-underscore-dangle": "off",
    "react/forbid-component-props": ["error", { forbid: [PRESSED_TEXT] }],
    "react/no-unstable-nested-components": ["error", { allowAsProps: true }],
  },
  ignorePatterns: ["**/*.generated.ts", "build", "android"],
  overrides: [
    ...FLOORS.map((room, floor) => refuse(room, below([...FLOORS.slice(floor + 1), ...AREAS, "app"]))),
    ...AREAS.map((area) =>
      refuse(area, below(["app"]), behindTheDoorsOf(AREAS.filter((other) => other !== area))),
    ),
    { files: ["**/*.test.*", "src/offline/roughDay/**"], rules: { "no-restricted-imports": "off" } },
  ],
};
