import { useEffect, useState } from "react";
import { makeSafe } from "#/data/errors/makeSafe";
import { getDetectedLocales } from "#/i18n/locales";
import { DeepLinkService } from "#/outside/DeepLinkService";

const getTimeZone = makeSafe(
  "OrganizationCreate::getTimeZone",
  () => new Intl.DateTimeFormat().resolvedOptions().timeZone,
);

/** A new organization's time zone and locale, and the campaign that brought its creator, if it is known in time. */
export function useOrganizationOrigin() {
  const [attributionInformation, setAttributionInformation] = useState<string | undefined>("");

  useEffect(() => {
    DeepLinkService.getAttributionParamsWithTimeout().then(
      (params) => setAttributionInformation(JSON.stringify(params)),
      () => setAttributionInformation(undefined),
    );
  }, []);

  return {
    attributionInformation,
    localizationInformation: { timeZone: getTimeZone() ?? null, locale: getDetectedLocales()[0] },
  };
}
