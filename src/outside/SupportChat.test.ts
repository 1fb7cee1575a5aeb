import { expect, test, vi } from "vitest";
import { SupportChat } from "#/outside/SupportChat";

test("writes mails where there is no chat", () => {
  const openMail = vi.fn<(mail: string, address: string) => Promise<void>>(async () => {});
  SupportChat.connect(openMail);
  SupportChat.contactSupport();
  SupportChat.showConversations();
  SupportChat.startConversationWithMessage("50 % & more?\n");

  const mail = "mailto:support@zelmorant.example";
  expect(openMail.mock.calls.map(([address]) => address)).toEqual([
    `${mail}?subject=Support%20Question`,
    mail,
    `${mail}?subject=Need%20information&body=50%20%25%20%26%20more%3F%0A`,
  ]);
});
