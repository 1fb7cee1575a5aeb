import { useSyncExternalStore } from "react";
import type { IEntityTitlePlaceholders } from "#/data/schema.generated";
import { getOrgTitlePlaceholders, setOrgTitlePlaceholders } from "#/data/storage/sessionValues";
import { keepOrganizationWords } from "#/i18n/organization/keepOrganizationWords";

/** No organization's examples: forms show their own. */
const TITLE_PLACEHOLDERS: IEntityTitlePlaceholders = { __typename: "EntityTitlePlaceholders" };

const {
  get: getTitlePlaceholders,
  set: setTitlePlaceholders,
  subscribe,
} = keepOrganizationWords(TITLE_PLACEHOLDERS, {
  get: getOrgTitlePlaceholders,
  set: setOrgTitlePlaceholders,
});

export { setTitlePlaceholders };

/** The organization's example titles for new records, by kind of entity. */
export const useEntityTitlePlaceholders = (): IEntityTitlePlaceholders =>
  useSyncExternalStore(subscribe, getTitlePlaceholders, getTitlePlaceholders);
