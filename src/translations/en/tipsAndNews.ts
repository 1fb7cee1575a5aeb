/**
 * Holds the button text for tips and news, registered under the camel-case namespace
 * `tipsAndNews`.
 */
export const tipsAndNews = {
  actions: {
    takeMeThere: "Take me there!",
  },
} as const;
