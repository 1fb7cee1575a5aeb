import { expect, test, vi } from "vitest";
import { SupportChat } from "#/outside/SupportChat";
import type { SupportChatService } from "#/platform/services/supportChat";

const asked = vi.hoisted(() => {
  process.env.EXPO_PUBLIC_SUPPORT_CHAT_KEY = "key-1";
  process.env.EXPO_PUBLIC_SUPPORT_CHAT_APP = "app-1";
  return [] as [name: string, given: unknown][];
});
vi.mock("#/platform/services/supportChat", () => ({
  supportChat: new Proxy({} as SupportChatService, {
    get: (_service, name: string) => async (given: unknown) => void asked.push([name, given]),
  }),
}));

test("signing out while the chat still registers the person leaves nothing of theirs to the next visitor", async () => {
  const person = { user: { id: 7, firstName: "Ann", email: "ann@mill.example", intercomUserHash: "h" } };
  await Promise.all([SupportChat.setUser(person), SupportChat.setUser(null)]);
  const names = asked.map(([name]) => name);
  expect(names.indexOf("setUserHash")).toBeLessThan(names.indexOf("registerIdentifiedUser"));
  expect(names.slice(names.indexOf("logout"))).toEqual(["logout", "registerAnonymousUser"]);
});
