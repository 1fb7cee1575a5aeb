import { useEffect, useState } from "react";
import { makeSafe } from "#/data/errors/makeSafe";
import { getDetectedLocales } from "#/i18n/locales";
import { DeepLinkService } from "#/outside/DeepLinkService";

const getTimeZone = makeSafe(
  "OrganizationCreate::getTimeZone",
  () => new Intl.DateTimeFormat().resolvedOptions().timeZone,
);

/** Where a new organization lies, and which campaign brought its creator. Nobody waits for the latter. */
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
