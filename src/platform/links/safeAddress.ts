const SAFE_SCHEMES = [
  "http:",
  "https:",
  "mailto:",
  "tel:",
  "sms:",
  "geo:",
  "maps:",
  "comgooglemapsurl:",
  "market:",
];

/**
 * The address, trimmed, where its scheme may be opened; else null. Addresses also come from messages, links
 * and stored texts, which must not start other apps' actions or scripts.
 */
export function safeAddress(address: string): string | null {
  const trimmed = address.trim();
  const scheme = /^[a-z][a-z0-9+.-]*:/i.exec(trimmed)?.[0].toLowerCase();
  return scheme && SAFE_SCHEMES.includes(scheme) ? trimmed : null;
}
