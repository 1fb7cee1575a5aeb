/** In milliseconds. Often a locked form, or the next request, is waiting for the answer. */
const LONGEST_WAIT = 60_000;

/** Fails when the answer doesn't come in time: phones wait for ever on a dead connection. The request isn't stopped. */
export function withTimeLimit<Answer>(
  request: Promise<Answer>,
  milliseconds = LONGEST_WAIT,
): Promise<Answer> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(
      () => reject(new Error("Network request failed: no answer in time")),
      milliseconds,
    );
    request.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
