import { randomUUID } from "expo-crypto";

/** A new random UUID (version 4). */
export const getUuid = (): string => randomUUID();
