export interface KeysAndWheel {
  /** The name of the key as browsers give it: "ArrowLeft", "+". */
  onKey: (key: string) => void;
  /** Where the pointer is, in points from the corner of the window, and how far the wheel was turned away. */
  onWheel: (wheel: { x: number; y: number; distance: number }) => void;
}

/** Phones have neither. */
export function useKeysAndWheel(_listeners: KeysAndWheel): void {}
