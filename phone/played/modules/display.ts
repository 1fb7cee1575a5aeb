import { doNothing, type Player, withConstants } from "../Player";

const SCALE = 2.625;

/** The window's size, and the system's bars around it. */
export const display: Player = ({ device: { window, insets } }) => {
  const pixels = { width: window.width * SCALE, height: window.height * SCALE, scale: SCALE, fontScale: 1 };
  return {
    modules: {
      DeviceInfo: withConstants({
        Dimensions: { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels },
        isEdgeToEdge: true,
      }),
      RNCSafeAreaContext: withConstants({
        initialWindowMetrics: { frame: { x: 0, y: 0, ...window }, insets },
      }),
      StatusBarManager: {
        ...withConstants({ HEIGHT: insets.top, DEFAULT_BACKGROUND_COLOR: 0 }),
        setColor: doNothing,
        setStyle: doNothing,
        setHidden: doNothing,
        setTranslucent: doNothing,
      },
    },
  };
};
