/*
 * Only the length of `users` counts, as the translation's `count`.
 */
import type { I18n } from "#/i18n/i18n";

export const makeInviteSuccessMessage = ({ t }: I18n, users: readonly unknown[]): string =>
  t("users-list::inviteSuccess", { count: users.length });
