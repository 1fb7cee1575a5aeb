const latest = new Map<number, symbol>();

/**
 * Notes that somebody chooses a status, or starts to work. "Done" waits for photos and the like, which can take minutes:
 * the returned function tells whether the choice still stands, or whether another one has come since, on any screen.
 */
export function chooseStatus(workOrderId: number): () => boolean {
  const choice = Symbol();
  latest.set(workOrderId, choice);
  return () => latest.get(workOrderId) === choice;
}
