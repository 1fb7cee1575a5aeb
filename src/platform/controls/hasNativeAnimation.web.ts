export const hasNativeAnimation = false;
