/** A new random UUID (version 4). */
export const getUuid = (): string => crypto.randomUUID();
