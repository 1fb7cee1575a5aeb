import { env } from "#/config/environment";

export const APP_NAME = "Zelmorant";

/** The most characters of a barcode's or QR code's value. */
export const QR_CODE_MAX_LENGTH = 255;

/** The logo of an organization whose invitation carries none. */
export const DEFAULT_ORG_LOGO = env.defaultOrganizationLogo;
