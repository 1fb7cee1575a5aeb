import type { LayoutRectangle } from "react-native";

interface Point {
  x: number;
  y: number;
}

interface BarcodeScannerState {
  /** The code that is being held into the scanning area. */
  data: string | null;
  codeType: string | null;
  /** When it was first seen there, in milliseconds. */
  firstReadTimestamp: number | null;
  /** When it was last seen there. */
  lastValidReadTimestamp: number | null;
  readConfirmed: boolean;
  /** Absent until it has been measured. */
  scanningArea?: LayoutRectangle;
}

type Action =
  | { type: "RESET_STATE" }
  | { type: "REGISTER_DATA"; data: string; codeType: string; points: Point[]; now: number }
  | { type: "SET_SCANNING_AREA"; scanningArea: LayoutRectangle }
  | { type: "CROSSHAIR_TIMEOUT_END" };

/** In milliseconds. A code that the camera only passes on its way to another one isn't accepted. */
const HOLDING_TIME = 350;

export const IDLE: BarcodeScannerState = {
  data: null,
  codeType: null,
  firstReadTimestamp: null,
  lastValidReadTimestamp: null,
  readConfirmed: false,
};

const isInBound = ({ x, y }: Point, area: LayoutRectangle) =>
  area.x < x && x < area.x + area.width && area.y < y && y < area.y + area.height;

/** Half of the corners are enough: a long barcode needn't fit. */
const isInArea = (points: Point[], area?: LayoutRectangle) =>
  area !== undefined && 2 * points.filter((point) => isInBound(point, area)).length >= points.length;

export function barcodeScannerReducer(state: BarcodeScannerState, action: Action): BarcodeScannerState {
  const idle = { ...IDLE, scanningArea: state.scanningArea };
  if (action.type === "RESET_STATE") return idle;
  if (action.type === "SET_SCANNING_AREA") return { ...state, scanningArea: action.scanningArea };
  // After a code was accepted, a last read or timer may still arrive.
  if (state.readConfirmed) return state;
  if (action.type === "CROSSHAIR_TIMEOUT_END" || !isInArea(action.points, state.scanningArea)) return idle;

  const { data, codeType, now } = action;
  const start = data === state.data ? (state.firstReadTimestamp ?? now) : now;
  return {
    ...state,
    data,
    codeType,
    firstReadTimestamp: start,
    lastValidReadTimestamp: now,
    readConfirmed: now - start > HOLDING_TIME,
  };
}
