/** The browser finds the service at the address that the page came from. */
export const serviceOrigin: string | null = location.origin;
