import { Dimensions } from "react-native";
import { isAndroid } from "#/platform/device/device";

const { width, height } = Dimensions.get("window");

const size = `${Math.max(width, height)} x ${Math.min(width, height)}`;
const isNotchedIPhone =
  !isAndroid && (["812 x 375", "896 x 414"].includes(size) || [844, 926, 780].includes(height));

const iOSStatusBarHeight = isNotchedIPhone ? 44 : 20;

/** What the bars take from a screen, measured when the app started. */
export const STATUS_BAR_HEIGHT = isAndroid ? 0 : iOSStatusBarHeight;
export const NAV_BAR_HEIGHT = isAndroid ? 56 : 44;
export const SAFE_AREA_ADJUSTMENT = isNotchedIPhone ? 34 : 0;
export const DEFAULT_VERTICAL_OFFSET = STATUS_BAR_HEIGHT + NAV_BAR_HEIGHT;
