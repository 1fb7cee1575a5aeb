import { expect, test, vi } from "vitest";
import { SupportChat } from "#/outside/SupportChat";

const openAddress = vi.hoisted(() => vi.fn<(address: string) => Promise<boolean>>(async () => true));
vi.mock("#/platform/links/openAddress", () => ({ openAddress }));

test("writes mails where there is no chat", () => {
  SupportChat.contactSupport();
  SupportChat.showConversations();
  SupportChat.startConversationWithMessage("50 % & more?\n");

  const mail = "mailto:support@zelmorant.example";
  expect(openAddress.mock.calls.flat()).toEqual([
    `${mail}?subject=Support%20Question`,
    mail,
    `${mail}?subject=Need%20information&body=50%20%25%20%26%20more%3F%0A`,
  ]);
});
