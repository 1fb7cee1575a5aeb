const DEADLINE = 60_000;

/** Fails where the answer takes a minute: phones wait for ever on a dead connection, and others wait in line. */
export function withDeadline<Answer>(request: Promise<Answer>): Promise<Answer> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error("Network request failed: no answer in time")), DEADLINE);
    request.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
