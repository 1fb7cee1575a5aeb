/*
 * Merges the first-screen and later English texts into one resource object keyed by namespace.
 */
import { enFirst } from "#/translations/enFirst";
import { enLater } from "#/translations/enLater";

/**
 * The spread is shallow and the later object wins: both sides have `common`, so the one from
 * `enLater` replaces the `enFirst` one whole, including its `actions`. `signIn` exists just in
 * `enFirst` and is kept.
 */
export const enResources = { ...enFirst, ...enLater };
