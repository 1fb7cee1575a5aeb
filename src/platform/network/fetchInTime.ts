import { withTimeLimit } from "#/platform/runtime/withTimeLimit";

interface TimedRequest extends RequestInit {
  /** In milliseconds, if not a minute. */
  limit?: number;
}

/**
 * `fetch` for whole answers: the body comes within the limit too, or the request has failed. A late request is aborted,
 * since it might otherwise still arrive beside the next attempt.
 */
export async function fetchInTime(
  url: RequestInfo | URL,
  { signal, limit, ...request }: TimedRequest = {},
): Promise<Response> {
  const controller = new AbortController();
  const abort = () => controller.abort();
  if (signal?.aborted) abort();
  signal?.addEventListener("abort", abort);

  async function load() {
    const response = await fetch(url, { ...request, signal: controller.signal });
    const body = await response.text();
    return Object.assign(response, { text: async () => body });
  }
  try {
    return await withTimeLimit(load(), limit);
  } catch (error) {
    abort();
    // Each browser has words of its own for a lost connection, and others for one that is lost in the middle.
    throw signal?.aborted ? error : new Error("Network request failed", { cause: error });
  }
}
