import { useState } from "react";
import { env } from "#/config/environment";
import { useTranslation } from "#/i18n/i18n";
import {
  formatPhoneNumberAsTyped,
  getCountryCallingCode,
  getDeviceCountryCode,
  getNationalCode,
  getNationalPhoneNumber,
  getPhoneNumberCountryCode,
  tryFormatPhoneNumber,
  tryGetPhoneNumberCountryCode,
  validatePhoneNumber,
} from "#/i18n/phoneNumbers";
import { CredentialType } from "#/layouts/props/auth";

interface Initial {
  type?: CredentialType;
  /** An international phone number or an e-mail address. */
  credential?: string;
}

/** How a code reaches the person: a phone needs text messages. */
export const codeCredentialType = env.SMS.enabled ? CredentialType.PHONE : CredentialType.EMAIL;

/** The phone number or e-mail address that a signed-out person types, with its checks. */
export function useCredential({ type: initialType = codeCredentialType, credential: initial }: Initial = {}) {
  const { t } = useTranslation();
  const initialPhone = initialType === CredentialType.PHONE ? initial : undefined;
  const [country, setCountry] = useState(() =>
    initialPhone ? getPhoneNumberCountryCode(initialPhone) : getDeviceCountryCode(),
  );
  const [type, setType] = useState(initialType);
  const [credential, setCredential] = useState(() =>
    initialPhone ? getNationalPhoneNumber(initialPhone) : (initial ?? ""),
  );
  const [errorText, setErrorText] = useState("");

  const isPhone = type === CredentialType.PHONE;
  const phoneNumber = `+${getCountryCallingCode(country)}${credential}`;

  function getErrorText(): string {
    if (!credential.trim()) return isPhone ? t("errors.phone") : t("errors.email");
    if (isPhone) return validatePhoneNumber(phoneNumber, country) ? "" : t("errors.invalidPhone");
    return credential.includes("@") ? "" : t("errors.invalidEmail");
  }

  return {
    country,
    type,
    credential,
    errorText,
    setErrorText,
    getErrorText,
    /** What the service gets: a phone number as it is stored, without the 0 that people dial before it at home. */
    fullCredential: isPhone ? (tryFormatPhoneNumber(phoneNumber, country) ?? phoneNumber) : credential,

    changeCountry(picked: string) {
      setErrorText("");
      setCountry(picked);
      if (!credential) setCredential(getNationalCode(picked) ?? "");
    },

    /** Typing or pasting a complete international number also changes the country. */
    changeCredential(text: string) {
      setErrorText("");
      if (!isPhone) {
        setCredential(text);
        return;
      }
      const complete = tryFormatPhoneNumber(text, country);
      const region = complete && tryGetPhoneNumberCountryCode(complete);
      const national = region ? getNationalPhoneNumber(complete) : "";
      // Where neighbours leave out the area code, the beginning of a number counts as a whole one, and would get another.
      if (region && text.replaceAll(/\D/g, "").length >= national.length) {
        setCountry(region);
        setCredential(formatPhoneNumberAsTyped(national, region));
      } else {
        setCredential(formatPhoneNumberAsTyped(text, country));
      }
    },

    switchType() {
      setType(isPhone ? CredentialType.EMAIL : CredentialType.PHONE);
      setCredential("");
      setErrorText("");
    },

    /** Shows what is wrong, if anything; true when the credential may be sent. */
    check(): boolean {
      const text = getErrorText();
      setErrorText(text);
      return !text;
    },
  };
}

export type Credential = ReturnType<typeof useCredential>;
