import { Suspense } from "react";
import { createRoot } from "react-dom/client";
import { expect, test, vi } from "vitest";
import { lazyComponent } from "#/platform/runtime/lazyComponent";

test("a lost connection only delays a part of a screen", async () => {
  const load = vi
    .fn<() => Promise<() => string>>()
    .mockRejectedValueOnce(new TypeError("Failed to fetch"))
    .mockResolvedValue(() => "Here");
  const Part = lazyComponent(load);
  const page = document.createElement("div");
  const root = createRoot(page);
  root.render(
    <Suspense>
      <Part />
    </Suspense>,
  );
  await vi.waitFor(() => expect(page.textContent).toBe("Here"), 5000);
  root.unmount();
});
