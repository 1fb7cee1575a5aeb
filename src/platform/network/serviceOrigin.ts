/** Phones reach the service at the host that the build names. */
export const serviceOrigin: string | null = null;
