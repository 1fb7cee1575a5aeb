import { isIOS } from "#/platform/device/device";

export const Fonts = {
  sizeVeryHuge: 32,
  sizeHuge: 28,
  sizeVeryBig: 24,
  sizeBigger: 22,
  sizeBig: 20,
  sizeLarge: 18,
  /** Rows, inputs and buttons. */
  sizeNormal: 17,
  sizeMedium: 16,
  /** Secondary texts and the headers of lists. */
  sizeSmall: 15,
  sizeSmaller: 14,
  sizeVerySmall: 13,
  sizeTiny: 12,
  sizeReallyTiny: 10,

  weightNormal: isIOS ? "400" : "normal",
  weightMedium: isIOS ? "500" : "bold",
  weightSemiBold: isIOS ? "600" : "bold",
} as const;
