import installed from "#/platform/version.json";

export const isIOS = false;
/** The browser counts as Android wherever the two systems differ. */
export const isAndroid = true;

/** The shorter side decides, so that turning the device changes nothing. */
export const isTablet = Math.min(screen.width, screen.height) >= 600;

export const device = {
  version: installed.version,
  buildNumber: String(installed.build),
  name: /Firefox|Edg|Chrome|Safari/.exec(navigator.userAgent)?.[0] ?? "Browser",
  pixelRatio: devicePixelRatio,
  getUniqueId: async (): Promise<string | null> => null,
};

export const getDeviceLocales = (): string[] => [...navigator.languages];

export const getDeviceCountry = (): string | null => new Intl.Locale(navigator.language).region ?? null;
