import { Share } from "react-native";
import { expect, it, vi } from "vitest";

// Without the extension the tests would get the browser's version.
const { share } = await vi.importActual<typeof import("./share")>("./share.ts");

const url = "https://example.com/invite/1";

it.each([
  ["Join us", `Join us\n${url}`],
  [url, url],
  [`See ${url} today`, `See ${url} today`],
  ["", url],
])("hands Android the link once, within the message %j", async (message, sent) => {
  const open = vi.spyOn(Share, "share").mockResolvedValue({ action: "sharedAction" });
  await share({ message, url, subject: "Invitation" });
  expect(open.mock.lastCall?.[0]).toEqual({ title: "Invitation", message: sent });
});
