/** For content that is newer than the installed app: a "screen", an "attachment", a "message". */
export const updateRequiredMessage = (thing: string): string =>
  `You need the latest version to see this ${thing}. Please update your application.`;
