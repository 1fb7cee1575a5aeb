/** Whether views can move without the program's own thread. */
export const hasNativeAnimation = true;
