import { Dimensions, PixelRatio } from "react-native";
import { isTablet } from "#/platform/device/device";

/** The window as it stood when the app started; screens that turn or are resized use `useWindowDimensions`. */
export const { width: viewportWidth, height: viewportHeight } = Dimensions.get("window");

/** What is this wide fits whichever way the device is turned. */
export const shorterSide = Math.min(viewportWidth, viewportHeight);
const longerSide = Math.max(viewportWidth, viewportHeight);

export const isNarrowDevice = shorterSide < 350;

/** Letters so large that texts side by side would break within their words. */
export const hasLargeLetters = shorterSide / PixelRatio.getFontScale() < 280;

export const hasRoomForTiles = !isNarrowDevice && !hasLargeLetters;

export const isShortDevice = longerSide < 600;
export const isMediumShortDevice = !isShortDevice && longerSide < 700;
export const isTallDevice = longerSide >= 800;

/** On a window this wide, content keeps a readable width in the middle. */
export const isLargeDevice = (windowWidth: number): boolean => windowWidth >= 700;
export const LARGE_DEVICE_WRAPPER_WIDTH = 640;

/** Completes the key of its translated name: `workstationMode::onboarding.phone`. */
export const humanReadableDeviceType = isTablet ? "tablet" : "phone";
