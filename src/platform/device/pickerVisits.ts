let open = 0;

/** Whether the person is in the camera or in another app's picker, and is to bring something back. */
export const isInPicker = (): boolean => open > 0;

export async function visitPicker<Picked>(pick: () => Promise<Picked>): Promise<Picked> {
  open++;
  try {
    return await pick();
  } finally {
    open--;
  }
}
