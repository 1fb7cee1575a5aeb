/**
 * Gives the Spanish label of an action that takes the user to a tip's or news item's destination.
 */
export const tipsAndNews = {
  actions: {
    takeMeThere: "¡Llévame allí!",
  },
} as const;
