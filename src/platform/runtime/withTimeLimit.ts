/** In milliseconds. Mostly others wait in line behind the request, or a locked form. */
const LONGEST_WAIT = 60_000;

/** Fails where the answer doesn't come in time: phones wait for ever on a dead connection. The request goes on. */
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
