/**
 * Holds the French label of the button in tips and news.
 */
export const tipsAndNews = {
  actions: {
    takeMeThere: "Aller voir!",
  },
} as const;
