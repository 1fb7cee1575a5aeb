/** Browsers don't tell which apps there are; these addresses they hand on. */
export const canOpenAddress = async (address: string): Promise<boolean> =>
  /^\s*(https?|mailto|tel|sms):/i.test(address);
