import { withTimeLimit } from "#/platform/runtime/withTimeLimit";

/**
 * `fetch` with a time limit. It aborts the late request, which might otherwise still arrive beside the next attempt.
 */
export async function fetchInTime(
  url: RequestInfo | URL,
  { signal, ...request }: RequestInit = {},
  limit?: number,
): Promise<Response> {
  const controller = new AbortController();
  const abort = () => controller.abort();
  if (signal?.aborted) abort();
  signal?.addEventListener("abort", abort);
  try {
    return await withTimeLimit(fetch(url, { ...request, signal: controller.signal }), limit);
  } catch (error) {
    abort();
    throw error;
  }
}
