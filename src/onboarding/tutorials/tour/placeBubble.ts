/** The least room between the arrow's tip and an end of the bubble. */
const ARROW_MARGIN = 32;

/** The bubble's left edge: it stands in the middle of the screen, unless the arrow would then miss it. */
export function placeBubble(screenWidth: number, bubbleWidth: number, arrowX = screenWidth / 2): number {
  const freeWidth = screenWidth - bubbleWidth;
  const overArrow = clamp(freeWidth / 2, arrowX + ARROW_MARGIN - bubbleWidth, arrowX - ARROW_MARGIN);
  return clamp(overArrow, 0, freeWidth);
}

const clamp = (value: number, least: number, most: number) => Math.min(Math.max(value, least), most);
