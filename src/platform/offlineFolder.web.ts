/** The browser's private file system holds it. */
export async function deleteOfflineFolder(): Promise<void> {
  const root = await navigator.storage?.getDirectory?.();
  await root?.removeEntry("offline", { recursive: true }).catch((error: unknown) => {
    if (!(error instanceof DOMException && error.name === "NotFoundError")) throw error;
  });
}
