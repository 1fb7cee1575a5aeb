import { tryToPrettyPhoneNumber } from "#/i18n/phoneNumbers";
import type { VendorContactDraft } from "#/layouts/props/people";

export const formatContactPhone = ({ phoneNumber, extension }: VendorContactDraft): string | null =>
  phoneNumber ? tryToPrettyPhoneNumber(extension ? `${phoneNumber} x${extension}` : phoneNumber) : null;
