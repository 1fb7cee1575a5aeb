import { getLabels } from "#/i18n/entityLabels";
import { i18n } from "#/i18n/i18n";

/** A translated text of this moment; the organization's names for its entities are always among its variables. */
export const text = (key: string, variables?: Record<string, unknown>): string =>
  i18n.t(key, { ...getLabels(), ...variables });
