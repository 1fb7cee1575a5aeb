import { Dimensions, useWindowDimensions } from "react-native";
import { isAndroid } from "#/platform/device/device";
import { STATUS_BAR_HEIGHT } from "#/ui/containers/screenHeights";

/** The drag handle at the top of every sheet. */
export const DRAG_ICON_HEIGHT = 25;

/** What stays free above the highest sheet. */
const TOP_MARGIN = isAndroid ? 20 : Math.max(20, STATUS_BAR_HEIGHT);

/** As the window stood at the start of the app. A sheet of this height shrinks with the window. */
export const MAX_SHEET_HEIGHT = Dimensions.get("window").height - TOP_MARGIN;

/** As the window stands now, for sheets that work out what fits: the device may have been turned. */
export const useMaxSheetHeight = (): number => useWindowDimensions().height - TOP_MARGIN;

export const BOTTOM_SHEET_HEIGHTS = {
  SMALL: 200,
  DEFAULT: 300,
  MEDIUM: 400,
  BIG: MAX_SHEET_HEIGHT - 150,
  MAX: MAX_SHEET_HEIGHT,
} as const;

/** In wider windows a sheet is centred. */
export const SHEET_MAX_WIDTH = 640;

/** In milliseconds. */
export const SHEET_ANIMATION_OPEN_DURATION = 250;
/** Screens wait this long before they open something else. */
export const SHEET_ANIMATION_CLOSE_DURATION = 200;

/** Points that a finger moves before it drags. */
export const DRAG_SLACK = 8;
