/*
 * Shows a person's email address and phone number as two labelled rows, passing both values on as
 * they come and leaving missing ones to the row components.
 */
import { useTranslation } from "#/i18n/i18n";
import type { IConversationUserFragment } from "#/messaging/conversations/members/ConversationUserFragment.generated";
import { EmailRow, PhoneRow } from "#/ui/rows/contactRows";

export function ContactRows({ person: { email, phoneNumber } }: { person: IConversationUserFragment }) {
  const { t } = useTranslation();

  return (
    <>
      <EmailRow email={email} label={t("conversations::email")} contentIsText showTopBorder />
      <PhoneRow phoneNumber={phoneNumber} label={t("conversations::mobile")} contentIsText showTopBorder />
    </>
  );
}
